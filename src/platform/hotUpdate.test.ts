/*
 * Runs `loadNewestPackage` against a mocked `expo-updates`, once for each kind of answer from the
 * channel. A withdrawal counts as another package only while a downloaded one runs, and `begin` is
 * called exactly when there is something to load.
 */
import * as Updates from 'expo-updates';
import { loadNewestPackage } from './hotUpdate';

jest.mock('expo-updates', () => ({
  __esModule: true,
  isEnabled: true,
  setUpdateRequestHeadersOverride: jest.fn(),
  // The listener is removed after each load, so the mock has to return an object with `remove`.
  addUpdatesStateChangeListener: () => ({ remove() {} }),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
}));

const newer = { isAvailable: true, isNew: true, isRollBackToEmbedded: false };
const none = { isAvailable: false, isNew: false, isRollBackToEmbedded: false };
const withdrawn = { isAvailable: false, isNew: false, isRollBackToEmbedded: true };

const begin = jest.fn(async () => {});

beforeEach(() => begin.mockClear());

test.each([
  ['a newer package', newer, true, true],
  ['none', none, true, false],
  ['the withdrawal of the running package', withdrawn, false, true],
  ['a withdrawal while the installed package runs', withdrawn, true, false],
])('the channel has %s', async (_, answer, isEmbeddedLaunch, isAnother) => {
  // Read anew at each call, so it can still change after the import.
  Object.assign(Updates, { isEmbeddedLaunch });
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue(answer as never);
  jest.mocked(Updates.fetchUpdateAsync).mockResolvedValue(answer as never);
  expect(await loadNewestPackage('online', begin, () => {})).toBe(isAnother);
  expect(begin).toHaveBeenCalledTimes(isAnother ? 1 : 0);
});

/*
 * Runs `openDialog` against a mocked `HomeApi.listDialogs` and compares the first call of
 * `navigate` with the page that a row expects.
 */
import { AppModel } from '@/app/AppModel';
import { NavigationService } from '@/app/navigation/NavigationService';
import { HomeApi } from '../HomeApi';
import { openDialog } from './openDialog';

const item = { id: 2, img: '', showCount: 0, redirectUrl: '' };
const linkTo = (params?: unknown) => JSON.stringify({ action: 'RewardActivePage', params });

test.each([
  ['its page', linkTo({ id: 5 }), ['RewardPage', { id: 5 }]],
  [
    'its page, for which the version is new enough',
    linkTo({ minVersion: '1.2.0' }),
    ['RewardPage', { minVersion: '1.2.0' }],
  ],
  ['the way to a newer version', linkTo({ minVersion: '1.10.0' }), ['UpgradePage', { version: '1.10.0' }]],
  ['nothing, where it has no link', ' null ', undefined],
  ['word that it is over', undefined, ['EmptyPage']],
])('a press opens %s', async (_, redirectUrl, expected) => {
  // '1.10.0' is the newer one only when the parts are compared as numbers: as text it would sort
  // before '1.2.0'.
  AppModel.setVersionName('1.2.0');
  const others = [{ ...item, id: 1, redirectUrl: linkTo({ id: 1 }) }];
  // Without a link the pressed item itself is left out, so its id isn't found. ' null ' counts as
  // a link here and keeps it in.
  const list = redirectUrl ? [...others, { ...item, redirectUrl }] : others;
  jest.spyOn(HomeApi, 'listDialogs').mockResolvedValue({ list });
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReset();
  await openDialog('icon', item, { isFocused: () => true });
  expect(navigate.mock.calls[0]).toEqual(expected);
});

/*
 * Checks which update is offered for an installed 1.9.0, and when the review mode is on. `publish`
 * sets the server's answer, `checkVersion` judges it, and `rememberOffer` stores what was shown.
 * Only the iOS fields are filled, so the cases count on a phone that isn't Android.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppModel } from '@/app/AppModel';
import { CommonApi } from '@/app/CommonApi';
import { checkVersion, rememberOffer, type StoreUpdate } from './checkVersion';

jest.mock('@/platform/installedVersion', () => ({ installedVersion: '1.9.0' }));

const ask = jest.spyOn(CommonApi, 'getVersions');
/**
 * The line break at the end would give an empty third line, which `checkVersion` filters out.
 */
const publish = (iosMinVersion: string, iosVersion: string) =>
  ask.mockResolvedValue({ iosMinVersion, iosVersion, iosUpdateContent: { id: 'faster\nnicer\n' } });

const news = ['faster', 'nicer'];

// A remembered offer would keep the same version from being offered in the next case.
beforeEach(() => AsyncStorage.clear());

// 1.10.0 is newer than 1.9.0 only when compared by number. 1.9.0 is above a published 1.8.15,
// which turns the review mode on.
test.each([
  ['the newest one', '1.0.0', '1.9.0', undefined, false],
  ['an older one', '1.0.0', '1.10.0', { version: '1.10.0', forced: false, news }, false],
  ['one that is too old', '1.10.0', '1.10.0', { version: '1.10.0', forced: true, news }, false],
  ['one that is not published yet', '1.0.0', '1.8.15', undefined, true],
])('installed is %s', async (_, minimum, newest, update, reviewing) => {
  publish(minimum, newest);
  expect(await checkVersion()).toEqual(update);
  expect(AppModel).toMatchObject({ reviewing, versionName: '1.9.0' });
});

// `checkVersion` alone remembers nothing, so asking twice still offers 2.0.0. A damaged record
// counts as none. A minimum of 2.0.0 forces the update whatever was remembered.
test('offers each version once, but insists on a forced one', async () => {
  await AsyncStorage.setItem('local_update_info', '{damaged');
  publish('1.0.0', '2.0.0');
  expect(await checkVersion()).toBeDefined(); // but it isn't shown, because the user goes
  rememberOffer((await checkVersion()) as StoreUpdate);
  expect(await checkVersion()).toBeUndefined();
  publish('1.0.0', '2.0.1');
  expect(await checkVersion()).toBeDefined();
  publish('2.0.0', '2.0.1');
  expect(await checkVersion()).toMatchObject({ forced: true });
});

// Null skips the comparison and so leaves the mode as it was; a rejected request reaches the
// catch, which turns it off.
test('a failure ends the review mode, an empty answer changes nothing', async () => {
  AppModel.setReviewing(true);
  ask.mockResolvedValue(null);
  await checkVersion();
  expect(AppModel.reviewing).toBe(true);
  ask.mockRejectedValue(new Error('offline'));
  await checkVersion();
  expect(AppModel.reviewing).toBe(false);
});

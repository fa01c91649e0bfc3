/*
 * Checks that `shownNotices` keeps its notices for each user and room, partly through `of` and
 * partly by reading the stored text itself.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { shownNotices } from './shownNotices';

/**
 * Has to match `keyOf` for the `userId` that is saved before each test.
 */
const KEY = 'user_7';
const stored = async () => JSON.parse((await AsyncStorage.getItem(KEY)) ?? 'null');

beforeEach(async () => {
  await AsyncStorage.clear();
  await UserModel.saveToken('t');
  await UserModel.saveUserInfo({ userId: 7 });
});

test('notices of all rooms are kept, also when they are answered at once', async () => {
  // All three start before any has written. Without the queue in `add`, each would read an empty
  // store and the last to write would erase the others.
  await Promise.all([
    shownNotices.add(1, 'roomFull'),
    shownNotices.add(2, 'twentyAlert'),
    shownNotices.add(1, 'firstTaskAlert'),
  ]);
  expect(await shownNotices.of(1)).toEqual({ roomFull: true, firstTaskAlert: true });
  expect(await shownNotices.of(2)).toEqual({ twentyAlert: true });
  expect(await shownNotices.of(3)).toEqual({});
});

test.each(['no JSON', '[]', '"text"', 'null'])('%s in their place gives way', async (text) => {
  await AsyncStorage.setItem(KEY, text);
  await shownNotices.add(1, 'roomFull');
  expect(await stored()).toMatchObject({ room_1: { roomFull: true } });
});

test('what cannot be read is not written over', async () => {
  await shownNotices.add(1, 'roomFull');
  // Fails a single read. `add` swallows the error, so the test sees it only by `room_2` being
  // absent.
  const reading = jest.spyOn(StorageUtils, 'readText').mockRejectedValueOnce(new Error());
  await shownNotices.add(2, 'roomFull');
  reading.mockRestore();
  expect(Object.keys(await stored())).toEqual(['room_1']);
});

test('nothing is kept for a guest', async () => {
  await UserModel.clearUserInfoAndToken();
  await shownNotices.add(1, 'roomFull');
  expect(await stored()).toBeNull();
  expect(await shownNotices.of(1)).toEqual({});
});

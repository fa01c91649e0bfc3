/*
 * Checks the history through its public methods: order, length, separation by user, and what
 * happens when the stored data can't be read or isn't a list. `searchFor` fills it and `names`
 * reads it back without the times.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { searchHistory } from './searchHistory';

const names = async () => (await searchHistory.read()).map(({ name }) => name);

/**
 * One at a time, because `add` reads the list and writes it back: calls side by side could lose
 * each other's entries.
 */
const searchFor = async (...texts: string[]) => {
  for (const text of texts) await searchHistory.add(text);
};

// Empties the storage but not the user model, so the test that saves a user clears it again
// itself.
beforeEach(() => AsyncStorage.clear());

test('a repeated search moves to the front; letters count as typed', async () => {
  await searchFor('cap', 'shoes', 'bag', 'shoes', 'Shoes');
  expect(await names()).toEqual(['Shoes', 'shoes', 'bag', 'cap']);
});

test('the eleventh search drops the oldest', async () => {
  // Spreading the string gives eleven one-letter searches; with room for ten, "a" falls out.
  await searchFor(...'abcdefghijk');
  expect(await names()).toEqual([...'kjihgfedcb']);
});

test('every user has their own', async () => {
  await searchFor('guest');
  await UserModel.saveUserInfo({ userId: 7 });
  expect(await names()).toEqual([]);
  await searchFor('seven');
  await UserModel.clearUserInfoAndToken();
  expect(await names()).toEqual(['guest']);
});

test('a history that cannot be read is not written over', async () => {
  await searchFor('bag');
  // The failed read stops `add` before it writes, while `read` turns the same failure into an
  // empty list.
  const reading = jest.spyOn(StorageUtils, 'readText').mockRejectedValue(new Error());
  await searchFor('cap');
  expect(await names()).toEqual([]);
  reading.mockRestore();
  // Finding "bag" alone shows that the old entry survived and "cap" was never stored.
  expect(await names()).toEqual(['bag']);
});

// Unlike a failed read, such a value counts as an empty history, so the next search replaces it.
test.each(['null', 'no JSON', '{}'])('after the stored value %s a new history begins', async (value) => {
  await AsyncStorage.setItem('searchHistory_guest', value);
  expect(await names()).toEqual([]);
  await searchFor('bag');
  expect(await names()).toEqual(['bag']);
});

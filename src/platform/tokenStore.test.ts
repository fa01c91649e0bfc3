/*
 * Checks where the session token is kept and how it gets there, with the keychain replaced by a
 * `Map` and `AsyncStorage` standing for storage that others could read. Each test fills one of the
 * two stores under the key `token`, reads through `tokenStore`, and some then look for traces in
 * the readable one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { tokenStore } from './tokenStore';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: jest.fn(async (key: string, value: string) => mockKeychain.set(key, value)),
  deleteItemAsync: async (key: string) => mockKeychain.delete(key),
}));

const readable = async () => JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

beforeEach(async () => {
  mockKeychain.clear();
  await AsyncStorage.clear();
});

test('keeps the token where only the keychain can read it', async () => {
  await tokenStore.write('secret');
  expect(await tokenStore.read()).toBe('secret');
  expect(await readable()).not.toMatch('secret');
  await tokenStore.remove();
  expect(await tokenStore.read()).toBeNull();
});

test('moves the token of an older version', async () => {
  await AsyncStorage.setItem('token', 'secret');
  expect(await tokenStore.read()).toBe('secret');
  expect(await readable()).not.toMatch('secret');
  expect(await tokenStore.read()).toBe('secret');
});

test('a keychain that fails costs no session', async () => {
  await AsyncStorage.setItem('token', 'secret');
  // Only the first write fails, so the second read meets a keychain that works again. Both have to
  // give the token.
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('locked'));
  expect(await tokenStore.read()).toBe('secret');
  expect(await tokenStore.read()).toBe('secret');
});

test('a new installation begins signed out, though the keychain remembers the old one', async () => {
  mockKeychain.set('token', 'secret');
  expect(await tokenStore.read()).toBeNull();
});

/*
 * Checks which stored environment is taken up, and that the admin host follows it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { BuildConfig } from '@/app/BuildConfig';
import { ApiConfig } from './ApiConfig';
import { ApiEnvironment } from './ApiEnvironment';

// "toString" is a name that every object inherits: it must not pass for an environment.
test.each([
  [null, true, 'test'],
  ['online', true, 'online'],
  ['nowhere', true, 'test'],
  ['toString', true, 'test'],
  ['online', false, 'test'],
])('stored "%s", with developer pages: %s, gives "%s"', async (stored, showDebugPanel, envType) => {
  // The environment outlives a row, so each one starts from "test".
  ApiEnvironment.envType = 'test';
  BuildConfig.showDebugPanel = showDebugPanel;
  await AsyncStorage.clear();
  if (stored) await AsyncStorage.setItem('ApiEnvironment', stored);
  await ApiEnvironment.getEnvTypeFromDisk();
  expect(ApiEnvironment.envType).toBe(envType);
  expect(ApiEnvironment.getAdminHost()).toBe(ApiConfig[ApiEnvironment.envType].adminHost);
});

import AsyncStorage from '@react-native-async-storage/async-storage';
import { BuildConfig } from '@/app/BuildConfig';
import { countrySetting } from '@/app/country/CountrySetting';
import { StorageUtils } from '@/app/StorageUtils';
import { ApiConfig, type EnvType } from './ApiConfig';

const STORED = 'ApiEnvironment';

/** Which servers the application talks to. Ask whenever you need an address: country and environment can change. */
export const ApiEnvironment = {
  envType: BuildConfig.envType,

  getCurrentHostUrl: () => ApiConfig[ApiEnvironment.envType][countrySetting('host')],

  getCommunityHost: () => ApiConfig[ApiEnvironment.envType].communityHost,
  getAdminHost: () => ApiConfig[ApiEnvironment.envType].adminHost,
  getFileHost: () => ApiConfig[ApiEnvironment.envType].fileHost,
  getUploadHost: () => ApiConfig[ApiEnvironment.envType].uploadHost,

  /** Returns to the environment that was chosen on the debug page. Without that page, nobody could leave it again. */
  async getEnvTypeFromDisk() {
    const stored = BuildConfig.showDebugPanel && (await StorageUtils.getText(STORED));
    if (stored && Object.hasOwn(ApiConfig, stored)) ApiEnvironment.envType = stored as EnvType;
  },

  async saveEnvType(envType: EnvType) {
    ApiEnvironment.envType = envType;
    await AsyncStorage.setItem(STORED, envType);
  },
};

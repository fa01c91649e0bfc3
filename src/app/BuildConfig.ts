import type { EnvType } from './environment/ApiConfig';

const isRelease = process.env.EXPO_PUBLIC_PROFILE === 'release';

/** Decided when the application is built. */
export const BuildConfig = {
  /** Whether there are developer pages, and a way to them. */
  showDebugPanel: !isRelease,
  /** The servers that the application begins with. */
  envType: (isRelease ? 'online' : 'test') as EnvType,
};

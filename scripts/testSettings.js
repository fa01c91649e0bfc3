/** What developers run knows the sample world of `.env`, also where `.env.local` has the settings of a release. */
process.loadEnvFile();
process.env.EXPO_PUBLIC_PROFILE = 'test';

/** The settings of a build, compiled into the application. `.env` describes them. */
declare namespace NodeJS {
  // Merges into Node's own type, so that the settings below are known as strings. This is a
  // promise to the compiler: nothing here checks that a build has them.
  interface ProcessEnv {
    /**
     * With "release", `ApiConfig` gives the online servers for the test environment, too.
     */
    EXPO_PUBLIC_PROFILE: 'release' | 'test';
    EXPO_PUBLIC_API_HOST: string;
    EXPO_PUBLIC_COMMUNITY_HOST: string;
    EXPO_PUBLIC_ADMIN_HOST: string;
    EXPO_PUBLIC_FILE_HOST: string;
    EXPO_PUBLIC_UPLOAD_HOST: string;
    EXPO_PUBLIC_TEST_API_HOST: string;
    EXPO_PUBLIC_TEST_API_HOST_TH: string;
    EXPO_PUBLIC_TEST_COMMUNITY_HOST: string;
    EXPO_PUBLIC_TEST_ADMIN_HOST: string;
    /**
     * Serves the test environment for uploads as well as for public files.
     */
    EXPO_PUBLIC_TEST_FILE_HOST: string;
    EXPO_PUBLIC_IOS_STORE_ID: string;
    EXPO_PUBLIC_WHATSAPP: string;
    EXPO_PUBLIC_LINE_ID: string;
    EXPO_PUBLIC_LINE_HOST: string;
    EXPO_PUBLIC_COURIER_HOST: string;
    EXPO_PUBLIC_WEB_TOKEN_PASSPHRASE: string;
    EXPO_PUBLIC_UPLOAD_BUCKET: string;
    EXPO_PUBLIC_UPLOAD_REGION: string;
    EXPO_PUBLIC_UPLOAD_KEY_ID: string;
    EXPO_PUBLIC_UPLOAD_KEY_SECRET: string;
    EXPO_PUBLIC_TIKTOK_HOST: string;
    EXPO_PUBLIC_TIKTOK_API_HOST: string;
    EXPO_PUBLIC_TIKTOK_RESOURCE_HOST: string;
    EXPO_PUBLIC_TIKTOK_CLIENT_KEY: string;
    EXPO_PUBLIC_TIKTOK_RETURN_PAGE: string;
    /**
     * Optional: without it `testTikTok` sends an empty text.
     */
    EXPO_PUBLIC_TIKTOK_CLIENT_SECRET?: string;
    EXPO_PUBLIC_TEST_PASSWORD?: string;
  }
}

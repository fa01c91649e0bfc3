import { samplePhone } from '@/platform/samplePhone';

export type EnvType = 'online' | 'test';

type Servers = {
  /** The name on the debug page. */
  name: string;
  /** Where requests go in Indonesia, and in every country without servers of its own. */
  host: string;
  thaiHost: string;
  communityHost: string;
  /** Web pages, share links, and the way back from a sign-in in the browser. */
  adminHost: string;
  /** Public pictures and videos. */
  fileHost: string;
  /** Where files are sent that the file host then has. */
  uploadHost: string;
};

/** In a browser the sample server says where its world is. */
const sample = samplePhone?.hosts;

const online: Servers = {
  name: '线上环境',
  host: process.env.EXPO_PUBLIC_API_HOST,
  thaiHost: process.env.EXPO_PUBLIC_API_HOST,
  communityHost: process.env.EXPO_PUBLIC_COMMUNITY_HOST,
  adminHost: process.env.EXPO_PUBLIC_ADMIN_HOST,
  fileHost: process.env.EXPO_PUBLIC_FILE_HOST,
  uploadHost: process.env.EXPO_PUBLIC_UPLOAD_HOST,
};

export const ApiConfig: Record<EnvType, Servers> = {
  online,
  // A release doesn't know the test servers.
  test:
    process.env.EXPO_PUBLIC_PROFILE === 'release'
      ? online
      : {
          name: '测试环境',
          host: sample?.id ?? process.env.EXPO_PUBLIC_TEST_API_HOST,
          thaiHost: sample?.th ?? process.env.EXPO_PUBLIC_TEST_API_HOST_TH,
          communityHost: sample?.community ?? process.env.EXPO_PUBLIC_TEST_COMMUNITY_HOST,
          adminHost: sample?.admin ?? process.env.EXPO_PUBLIC_TEST_ADMIN_HOST,
          fileHost: sample?.files ?? process.env.EXPO_PUBLIC_TEST_FILE_HOST,
          uploadHost: sample?.files ?? process.env.EXPO_PUBLIC_TEST_FILE_HOST,
        },
};

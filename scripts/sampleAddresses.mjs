/** The settings by which a phone finds the servers of a sample world, which plays TikTok, too. */
export const sampleAddresses = ({ id, th, community, admin, files, tiktok }) => ({
  EXPO_PUBLIC_TEST_API_HOST: id,
  EXPO_PUBLIC_TEST_API_HOST_TH: th,
  EXPO_PUBLIC_TEST_COMMUNITY_HOST: community,
  EXPO_PUBLIC_TEST_ADMIN_HOST: admin,
  EXPO_PUBLIC_TEST_FILE_HOST: files,
  EXPO_PUBLIC_TIKTOK_HOST: tiktok,
  EXPO_PUBLIC_TIKTOK_API_HOST: tiktok,
});

/** What only the sample world knows: a host, a key, a number. */
const SAMPLE = /\.example\b|\blocalhost\b|\bsample|0{8}/;

/** `app.json`, and what the settings of a build decide. */
module.exports = ({ config }) => {
  const isRelease = process.env.EXPO_PUBLIC_PROFILE === 'release';
  if (isRelease) refuseSamples();
  const updates = {
    ...config.updates,
    url: process.env.EXPO_PUBLIC_UPDATES_URL,
    codeSigningCertificate: process.env.EXPO_PUBLIC_UPDATES_CERTIFICATE,
    // Phones run only scripts of the channel that they ask, the installed ones too: see `platform/hotUpdate`.
    requestHeaders: { 'expo-channel-name': isRelease ? 'online' : 'test' },
  };
  return { ...config, updates };
};

/** The test servers may be samples: a release leaves them out. */
function refuseSamples() {
  const samples = Object.entries(process.env)
    .filter(([name, value]) => /^EXPO_PUBLIC_(?!TEST_)/.test(name) && SAMPLE.test(value))
    .map(([name, value]) => `${name}=${value}`);
  if (samples.length)
    throw new Error(`A release needs settings of its own instead of these samples:

${samples.join('\n')}

"Before the first release" in docs/set-up.md says where they go.`);
}

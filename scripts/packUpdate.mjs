/**
 * Packs scripts and pictures for phones that have the application already: `node scripts/packUpdate.mjs private-key.pem`.
 * "To send out a hot update" in `docs/set-up.md` says where the folder `updates/` goes then.
 */
import { execSync } from 'node:child_process';
import { createHash, createPrivateKey, randomUUID, sign, X509Certificate } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { run } from './run.mjs';

const [keyFile, folder = 'updates'] = process.argv.slice(2);
const { version, updates } = JSON.parse(execSync('npx expo config --json', { encoding: 'utf8' }));
const key = createPrivateKey(readFileSync(keyFile));
if (!new X509Certificate(readFileSync(updates.codeSigningCertificate)).checkPrivateKey(key))
  throw new Error(`Phones would refuse this update: ${updates.codeSigningCertificate} belongs to another key.`);

run('Packing an update', `npx expo export --platform android --platform ios --output-dir ${folder}`);
const answers = path.join(folder, updates.requestHeaders['expo-channel-name'], version);
mkdirSync(answers, { recursive: true });
const { fileMetadata } = JSON.parse(readFileSync(`${folder}/metadata.json`, 'utf8'));
for (const [platform, { bundle, assets }] of Object.entries(fileMetadata)) {
  const manifest = {
    id: randomUUID(),
    createdAt: new Date().toISOString(),
    runtimeVersion: version,
    launchAsset: describe(bundle),
    assets: assets.map(({ path, ext }) => ({ ...describe(path), fileExtension: `.${ext}` })),
    metadata: {},
    extra: {},
  };
  writeFileSync(path.join(answers, platform), answer(JSON.stringify(manifest)));
}

/** Phones keep a file under its key, by which the scripts ask for it. */
function describe(file) {
  const hash = createHash('sha256')
    .update(readFileSync(path.join(folder, file)))
    .digest('base64url');
  return { key: path.basename(file), hash, url: new URL(file, updates.url).href };
}

/** What a phone is told when it asks for updates. */
function answer(manifest) {
  const signature = sign('sha256', Buffer.from(manifest), key).toString('base64');
  return [
    '--update',
    'content-disposition: form-data; name="manifest"',
    'content-type: application/json',
    `expo-signature: sig="${signature}", keyid="${updates.codeSigningMetadata.keyid}"`,
    '',
    manifest,
    '--update--',
    '',
  ].join('\r\n');
}

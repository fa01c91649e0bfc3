/**
 * Packs a release for both phones with made-up settings, generates their native projects, and looks at what the phones
 * would get. Nobody may pack one with the settings of `.env`, or without saying what it is.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { parseEnv } from 'node:util';
import { checkAndroid, checkIos } from './checkProjects.mjs';
import { loadUpdate } from './phone/loadUpdate.mjs';
import { run } from './run.mjs';

/** What developers have in `.env.local`. */
const SECRETS = { EXPO_PUBLIC_TEST_PASSWORD: 'testers-password', EXPO_PUBLIC_TIKTOK_CLIENT_SECRET: 'tiktoks-secret' };
/** What else has no business in a release. The colour is that of the button that leads to the debug page. */
const NEVER = ['//localhost', 'PRIVATE KEY-----', 'client_secret', '#e60012'];

const { version } = JSON.parse(readFileSync('app.json', 'utf8')).expo;
const samples = parseEnv(readFileSync('.env', 'utf8'));
const settings = Object.fromEntries(Object.entries(samples).map(([name, value]) => [name, madeUp(value)]));
const changed = Object.keys(samples).filter((name) => settings[name] !== samples[name]);

const folder = mkdtempSync(path.join(tmpdir(), 'vantaro-'));
const certificate = `${folder}/certs/certificate.pem`;

try {
  const pack = `npx expo export --platform android --output-dir ${folder}/updates`;
  Object.assign(process.env, samples, SECRETS, { CI: '1', EXPO_PUBLIC_PROFILE: '' });
  refuse('A package without a profile', pack, ['EXPO_PUBLIC_PROFILE']);
  process.env.EXPO_PUBLIC_PROFILE = 'release';
  refuse('A release with sample settings', pack, changed);

  run(
    'Keys for updates',
    `npx expo-updates codesigning:generate --key-output-directory ${folder}/keys --certificate-output-directory ` +
      `${folder}/certs --certificate-validity-duration-years 1 --certificate-common-name Vantaro`,
  );
  Object.assign(process.env, settings, { EXPO_PUBLIC_UPDATES_CERTIFICATE: path.relative('.', certificate) });
  run('A release', `node scripts/packUpdate.mjs ${folder}/keys/private-key.pem ${folder}/updates`);
  const updates = {
    url: settings.EXPO_PUBLIC_UPDATES_URL,
    certificate: readFileSync(certificate, 'utf8'),
    channel: 'online',
    version,
  };
  for (const platform of ['android', 'ios'])
    checkScript(await loadUpdate(`${folder}/updates`, { ...updates, platform }));

  // The projects are generated in a copy: whoever works here may have some of their own.
  for (const name of ['app.json', 'app.config.js', 'metro.config.js', 'package.json', 'scripts', 'src/res/app'])
    cpSync(name, path.join(folder, name), { recursive: true });
  symlinkSync(path.resolve('node_modules'), `${folder}/node_modules`);
  process.chdir(folder);
  process.env.EXPO_PUBLIC_UPDATES_CERTIFICATE = 'certs/certificate.pem';
  for (const name of ['Native projects', 'The same once more']) run(name, 'npx expo prebuild --no-install');
  checkAndroid('android/app/src/main', updates);
  checkIos('ios/Vantaro', updates);
  process.env.EXPO_PUBLIC_UPDATES_URL = 'https://elsewhere.invalid/manifest';
  const embed = 'npx expo export:embed --platform android --entry-file index.ts --bundle-output script.js';
  refuse('A release in a project of other settings', embed, ['prebuild']);
  console.log('Permissions, connections, backup, updates and secrets are as they should be');
} finally {
  rmSync(folder, { recursive: true });
}

/** Gives a sample what a true setting would look like. */
function madeUp(value) {
  return value.replace('.example', '.invalid').replace('sample', 'madeup').replace('00000000', '12345678');
}

/** Whoever tries this must hear why it doesn't work. */
function refuse(name, command, reasons) {
  const { status, stdout, stderr } = spawnSync(command, { shell: true, encoding: 'utf8' });
  assert.notEqual(status, 0, `${name} is packed`);
  for (const reason of reasons)
    assert((stdout + stderr).includes(reason), `${name} is refused without a word of ${reason}`);
  console.log(`${name} is refused`);
}

/** Whoever has the application can read its scripts. Sample and test servers are none of their business either. */
function checkScript(script) {
  assert(script.includes(settings.EXPO_PUBLIC_API_HOST), 'a release must find its servers');
  // Texts lie next to one another in a script, so that a short one may come about by chance.
  const strange = changed.map((name) => samples[name]).filter((sample) => sample.length > 10);
  for (const text of [...strange, ...Object.values(SECRETS), ...NEVER])
    assert(!script.includes(text), `a release has ${text}`);
}

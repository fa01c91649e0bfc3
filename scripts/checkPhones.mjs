/** Packs a release for both phones, generates their native projects, and looks at what the phones would get. */
import assert from 'node:assert/strict';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { run } from './run.mjs';

/** All that the application may do on Android. Another permission is a decision: it must stand here too. */
const PERMISSIONS = [
  'android.permission.ACCESS_NETWORK_STATE',
  'android.permission.CAMERA',
  'android.permission.INTERNET',
  'android.permission.WRITE_EXTERNAL_STORAGE',
  'com.android.vending.BILLING',
];
/** What it may ask for on iOS. */
const PURPOSES = [
  'NSCameraUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSPhotoLibraryAddUsageDescription',
  'NSPhotoLibraryUsageDescription',
];
/** Opens the object store for new files alone, so whoever has the application may read it: see `docs/set-up.md`. */
const KNOWN_TO_ALL = 'EXPO_PUBLIC_UPLOAD_KEY_SECRET';
/** The colour of the button that leads to the debug page, and of nothing else. */
const DEBUG_BUTTON = '#e60012';

process.loadEnvFile();
const folder = mkdtempSync(path.join(tmpdir(), 'vantaro-'));
const release = 'EXPO_PUBLIC_PROFILE=release CI=1';

try {
  run(
    'Script packages',
    `${release} npx expo export --platform android --platform ios --output-dir ${folder}/packages`,
  );
  checkPackages(`${folder}/packages/_expo/static/js`);

  // Generating the projects rewrites `package.json`, so it happens in a copy.
  for (const name of ['app.json', 'package.json', '.env', 'certs', 'scripts', 'src/res/app'])
    cpSync(name, path.join(folder, name), { recursive: true });
  symlinkSync(path.resolve('node_modules'), `${folder}/node_modules`);
  run('Native projects', `cd ${folder} && ${release} npx expo prebuild --no-install`);
  checkAndroid(`${folder}/android/app/src/main`);
  checkIos(`${folder}/ios/Vantaro`);
  console.log('Permissions, connections, backup, updates and secrets are as they should be');
} finally {
  rmSync(folder, { recursive: true });
}

/** Whoever has the application can read its scripts. The test servers are none of their business either. */
function checkPackages(scripts) {
  const secrets = Object.entries(process.env)
    .filter(([name, value]) => /SECRET|PASSWORD|PRIVATE|_TEST_/.test(name) && name !== KNOWN_TO_ALL && value)
    .map(([, value]) => value);
  const files = readdirSync(scripts, { recursive: true }).filter((name) => /\.(hbc|js)$/.test(name));
  assert.equal(files.length, 2, 'one script package for each phone');
  for (const file of files) {
    const script = readFileSync(path.join(scripts, file), 'latin1');
    for (const secret of ['PRIVATE KEY-----', 'client_secret', ...secrets])
      assert(!script.includes(secret), `${file} holds a secret or the address of a test server`);
    assert(!script.includes(DEBUG_BUTTON), `${file} has the debug page`);
  }
}

function checkAndroid(main) {
  const manifest = readFileSync(`${main}/AndroidManifest.xml`, 'utf8');
  const asked = [manifest, ...librariesManifests()].flatMap(permissions);
  const refused = asked.filter(({ removed }) => removed).map(({ name }) => name);
  const granted = new Set(asked.map(({ name }) => name).filter((name) => !refused.includes(name)));
  assert.deepEqual([...granted].sort(), PERMISSIONS);

  const strings = readFileSync(`${main}/res/values/strings.xml`, 'utf8');
  assert.match(strings, /user_interface_style[^>]*>light</, 'white on white in the dark mode');
  const activity = readFileSync(`${main}/java/com/vantaro/creator/MainActivity.kt`, 'utf8');
  assert.match(activity, /isOld\) forgetLink\(\)[^}]+super\.onCreate/, 'an old link would be followed again');
  assert.match(activity, /addBeforeDestroyListener\(forgetLink\)/, 'and after an update, too');
  assert.match(
    activity,
    /setIntent\(intent\)\s+super\.onNewIntent/,
    'a link would be lost that comes during the start',
  );
  assert.match(manifest, /android:allowBackup="false"/, 'a backup would hold the session');
  assert.match(manifest, /CODE_SIGNING_CERTIFICATE/, 'unsigned updates');
  assert.match(manifest, /expo-channel-name/, 'no updates: their channel could not be chosen');
  assert.doesNotMatch(manifest, /usesCleartextTraffic="true"|networkSecurityConfig/, 'unencrypted connections');
}

/** The libraries' manifests are merged into ours. */
function librariesManifests() {
  const packages = readdirSync('node_modules').flatMap((name) =>
    name.startsWith('@') ? readdirSync(`node_modules/${name}`).map((inner) => `${name}/${inner}`) : name,
  );
  return packages
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((file) => existsSync(file))
    .map((file) => readFileSync(file, 'utf8'));
}

function permissions(manifest) {
  return [...manifest.matchAll(/<uses-permission[^>]*android:name="([^"]+)"[^>]*>/g)].map(([tag, name]) => ({
    name,
    removed: tag.includes('tools:node="remove"'),
  }));
}

function checkIos(project) {
  const info = readFileSync(`${project}/Info.plist`, 'utf8');
  assert.deepEqual(info.match(/NS\w+UsageDescription/g)?.sort(), PURPOSES);
  assert.match(info, /<key>NSAllowsArbitraryLoads<\/key>\s*<false\/>/, 'unencrypted connections');
  assert.doesNotMatch(info, /NSExceptionDomains/, 'unencrypted connections');
  assert.match(info, /<key>UIUserInterfaceStyle<\/key>\s*<string>Light/, 'white on white in the dark mode');
  assert.match(info, /<key>UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate</, 'ends at its start');
  const delegate = readFileSync(`${project}/AppDelegate.swift`, 'utf8');
  assert.match(delegate, /class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider/, 'no window');
  assert.doesNotMatch(delegate, /UIWindow\(/, 'two windows');
  for (const language of ['en', 'id', 'th', 'zh-Hans']) {
    const texts = readFileSync(`${project}/Supporting/${language}.lproj/InfoPlist.strings`, 'utf8');
    assert.deepEqual(texts.match(/NS\w+UsageDescription/g)?.sort(), PURPOSES, language);
  }
  const updates = readFileSync(`${project}/Supporting/Expo.plist`, 'utf8');
  assert.match(updates, /EXUpdatesCodeSigningCertificate/, 'unsigned updates');
  assert.match(updates, /expo-channel-name/, 'no updates: their channel could not be chosen');
}

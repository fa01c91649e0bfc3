import assert from 'node:assert/strict';
import { existsSync, readdirSync, readFileSync } from 'node:fs';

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

/** Looks at the generated project of Android, which asks for these updates. */
export function checkAndroid(main, updates) {
  const manifest = readFileSync(`${main}/AndroidManifest.xml`, 'utf8');
  const asked = [manifest, ...librariesManifests()].flatMap(permissions);
  const refused = asked.filter(({ removed }) => removed).map(({ name }) => name);
  const granted = new Set(asked.map(({ name }) => name).filter((name) => !refused.includes(name)));
  assert.deepEqual([...granted].sort(), PERMISSIONS);

  const strings = readFileSync(`${main}/res/values/strings.xml`, 'utf8');
  assert.match(strings, /user_interface_style[^>]*>light</, 'white on white in the dark mode');
  const application = readFileSync(`${main}/java/com/vantaro/creator/MainApplication.kt`, 'utf8');
  assert.match(application, /super\.onCreate\(\)[^}]+MODE_NIGHT_NO/, 'and a dark strip behind the buttons');
  const activity = readFileSync(`${main}/java/com/vantaro/creator/MainActivity.kt`, 'utf8');
  assert.equal(activity.match(/val forgetLink/g)?.length, 1, 'generated twice, it must stay the same');
  assert.match(activity, /isOld\) forgetLink\(\)[^}]+super\.onCreate/, 'an old link would be followed again');
  assert.match(activity, /addBeforeDestroyListener\(forgetLink\)/, 'and after an update, too');
  assert.match(
    activity,
    /setIntent\(intent\)\s+super\.onNewIntent/,
    'a link would be lost that comes during the start',
  );
  assert.match(manifest, /android:allowBackup="false"/, 'a backup would hold the session');
  checkUpdates(manifest, updates);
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

/** The same for iOS. */
export function checkIos(project, updates) {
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
  checkUpdates(readFileSync(`${project}/Supporting/Expo.plist`, 'utf8'), updates);
}

function checkUpdates(project, { url, channel, certificate }) {
  assert(project.includes(url), 'updates would never come');
  assert.match(
    project,
    RegExp(`expo-channel-name[^}]+${channel}`),
    'the installed scripts would be a stranger to them',
  );
  assert(project.includes(certificate.split(/\r?\n/)[1]), 'they would be refused');
}

/**
 * Every change of a file shows at once, against a sample world: `npm run dev` in the browser,
 * `npm run android` and `npm run ios` on a phone or its simulator too.
 */
import './testSettings.js';
import { exec, spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, watch } from 'node:fs';
import { install } from './run.mjs';
import { sampleAddresses } from './sampleAddresses.mjs';

install();
const [phone] = process.argv.slice(2);
const port = Number(process.env.PORT ?? 8080);
const metroPort = String(port + 1);

process.env.METRO = `http://localhost:${metroPort}`;
const { tsImport } = await import('tsx/esm/api');
const { running } = await tsImport('../server/main.ts', import.meta.url);
const { hosts, servers } = await running;
for (const name of ['', ...readdirSync('server', { recursive: true })])
  if (statSync(`server/${name}`).isDirectory()) watch(`server/${name}`, playSoon); // Node's own `recursive` loses files

if (phone) removeOldProject();
if (phone === 'android') setInterval(leadPorts, 3000); // also for an emulator that Expo has yet to start
const env = { ...process.env, ...sampleAddresses(hosts) };
const metro = spawn('npx', ['expo', phone ? `run:${phone}` : 'start', '--port', metroPort], { stdio: 'inherit', env });
metro.on('exit', (code) => process.exit(code ?? 0));

let saving;

/** An editor may write several files, and each in steps. */
function playSoon() {
  clearTimeout(saving);
  saving = setTimeout(playAnew, 100);
}

/** What has changed begins a new sample world. The one before goes on where that fails. */
async function playAnew() {
  try {
    const { playWorld } = await tsImport('../server/playWorld.ts', import.meta.url);
    playWorld(servers, process.env.METRO);
    console.log('The sample world has begun anew');
  } catch (error) {
    console.error(error);
  }
}

/** Expo generates a phone's native project only where there is none. So one goes when what it was made of has changed. */
function removeOldProject() {
  const made = phone === 'android' ? 'android/settings.gradle' : 'ios/Podfile';
  const plugins = JSON.parse(readFileSync('app.json')).expo.plugins.filter((plugin) => typeof plugin === 'string');
  const sources = ['app.json', 'app.config.js', 'package-lock.json', ...plugins];
  const isOld = (source) => statSync(source).mtimeMs > statSync(made).mtimeMs;
  if (existsSync(made) && sources.some(isOld)) rmSync(phone, { recursive: true });
}

/** On an Android phone "localhost" is the phone, unless its ports lead here. Expo looks for `adb` in the same place. */
function leadPorts() {
  const { ANDROID_HOME } = process.env;
  const adb = ANDROID_HOME ? `"${ANDROID_HOME}/platform-tools/adb"` : 'adb';
  exec(`${adb} devices`, (_, devices) => {
    for (const [, serial] of devices.matchAll(/^(\S+)\tdevice$/gm))
      for (let next = port; next <= port + 9; next++) exec(`${adb} -s ${serial} reverse tcp:${next} tcp:${next}`);
  });
}

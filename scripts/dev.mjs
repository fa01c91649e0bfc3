/**
 * Every change of a file shows at once, against a sample world: `npm run dev` in the browser,
 * `npm run android` and `npm run ios` on a phone or its simulator too.
 */
import './testSettings.js';
import { spawn, spawnSync } from 'node:child_process';
import { install } from './run.mjs';
import { sampleAddresses } from './sampleAddresses.mjs';

install();
const [phone] = process.argv.slice(2);
const port = Number(process.env.PORT ?? 8080);
const metroPort = String(port + 1);

// On an Android phone "localhost" is the phone, unless its ports lead here.
if (phone === 'android')
  for (let next = port; next <= port + 9; next++) spawnSync('adb', ['reverse', `tcp:${next}`, `tcp:${next}`]);

process.env.METRO = `http://localhost:${metroPort}`;
const { tsImport } = await import('tsx/esm/api');
const { running } = await tsImport('../server/main.ts', import.meta.url);
const { hosts } = await running;

const env = { ...process.env, ...sampleAddresses(hosts) };
const metro = spawn('npx', ['expo', phone ? `run:${phone}` : 'start', '--port', metroPort], { stdio: 'inherit', env });
metro.on('exit', (code) => process.exit(code ?? 0));

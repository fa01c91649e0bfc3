/**
 * `npm run bench`: how fast Vantaro starts and scrolls, and how large its package for phones is.
 * Times stand beside others from the same run, so that they mean the same on every machine.
 */
import '../scripts/testSettings.js'; // the small applications have no settings of their own
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { chromium } from '@playwright/test';
import { Hono } from 'hono';
import { tsImport } from 'tsx/esm/api';
import { findChromium } from '../scripts/chromium.mjs';
import { BROWSER_VERSION, install, run } from '../scripts/run.mjs';
import { measurePackage } from './measurePackage.mjs';
import { measureScroll } from './measureScroll.mjs';
import { measureStart } from './measureStart.mjs';

const out = mkdtempSync(path.join(tmpdir(), 'vantaro-'));

install();
run(...BROWSER_VERSION);
for (const name of ['empty', 'cards'])
  run(`Building bench/${name}`, `cd bench/${name} && npx expo export --platform web --output-dir ${out}/${name}`);
run(
  'Building the Android script package',
  `npx expo export --platform android --no-bytecode --source-maps --output-dir ${out}/android`,
);

const { startServer } = await tsImport('../server/startServer.ts', import.meta.url);
const { hosts, worlds } = await startServer();
const browser = await chromium.launch({ executablePath: await findChromium() });

const starts = await measureStart(browser, { Vantaro: hosts.app, 'an empty application': await serve('empty') });
show('Start, processor slowed four times', starts);

const { market } = worlds.ID;
const products = Array.from({ length: 5000 }, (_, index) => ({
  ...market[index % market.length].goods,
  id: index + 1,
}));
const cards = await serve('cards');
show('5,000 product cards scrolled, processor slowed four times', {
  'our list': await measureScroll(browser, cards, products),
  "the toolkit's list": await measureScroll(browser, `${cards}/?plain`, products),
});

show('Android script package', measurePackage(`${out}/android`));

await browser.close();
rmSync(out, { recursive: true });
process.exit();

/** Serves a built application, and gives its address. */
async function serve(name) {
  const app = new Hono().use(serveStatic({ root: `${out}/${name}` }));
  const server = createServer(getRequestListener(app.fetch));
  await new Promise((resolve) => server.listen(0, resolve));
  return `http://localhost:${server.address().port}`;
}

function show(title, table) {
  console.log(`\n${title}`);
  console.table(table);
}

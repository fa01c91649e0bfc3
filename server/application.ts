import { readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import type { SampleHosts } from '@/platform/samplePhone';
import type { Control } from './Control';

const samplePhone = readFileSync('server/phone/samplePhone.js', 'utf8');

/** The browser version, with the phone that it runs on. In development Metro builds it while it is written. */
export function application(control: Control, hosts: SampleHosts, metro?: string) {
  const page = async () => {
    const phone = JSON.stringify({ hosts, version: control.phone.version });
    const script = `<script>globalThis.samplePhone = ${phone};\n${samplePhone}</script>`;
    const html = metro ? await (await fetch(metro)).text() : readFileSync('dist/index.html', 'utf8');
    return html.replace('<head>', () => `<head>${script}`);
  };

  return new Hono()
    .get('/', async (c) => c.html(await page()))
    .use(
      metro ? (c) => proxy(metro + c.req.url.slice(new URL(c.req.url).origin.length)) : serveStatic({ root: 'dist' }),
    )
    .get('*', async (c) => c.html(await page())); // the address of a page
}

import { readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { SampleHosts } from '@/platform/samplePhone';
import type { Control } from './Control';

const samplePhone = readFileSync('server/phone/samplePhone.js', 'utf8');

/** The browser version, with the phone that it runs on. */
export function application(control: Control, hosts: SampleHosts) {
  const page = () => {
    const phone = JSON.stringify({ hosts, version: control.phone.version });
    const script = `<script>globalThis.samplePhone = ${phone};\n${samplePhone}</script>`;
    return readFileSync('dist/index.html', 'utf8').replace('<head>', () => `<head>${script}`);
  };

  return new Hono()
    .get('/', (c) => c.html(page()))
    .use(serveStatic({ root: 'dist' }))
    .get('*', (c) => c.html(page())); // the address of a page
}

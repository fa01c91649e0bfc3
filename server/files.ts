import { readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Which parts of a product's drawing stand for its further pictures: "lip-tint-velvet-2.svg". */
const PARTS = ['', '', '150 150 300 300', '0 120 420 420', '180 60 420 420'];

/** The public file server: pictures and videos. Drawings suit every size that is asked for. */
export function files() {
  return new Hono()
    .get('/products/:name{.+-[2-4]\\.svg}', (c) => {
      const [, key, part] = c.req.param('name').match(/(.+)-(\d)/) ?? [];
      const drawing = readFileSync(`server/content/art/products/${key}.svg`, 'utf8');
      const picture = drawing.replace(/viewBox="[^"]*"/, `viewBox="${PARTS[Number(part)]}"`);
      return c.body(picture, 200, { 'content-type': 'image/svg+xml' });
    })
    .get('/videos/*', serveStatic({ root: 'server/content' }))
    .use(serveStatic({ root: 'server/content/art' }));
}

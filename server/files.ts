import { readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Which parts of a product's drawing stand for its further pictures: "lip-tint-velvet-2.svg". */
const PARTS = ['', '', '150 150 300 300', '0 120 420 420', '180 60 420 420'];

/** The wall and the floor behind a product: the drawing's first one or two shapes. */
const BACKDROP = /(?<=<\/defs>\s*)(<path(?=[^>]*[hH]600)(?=[^>]*url\()[^>]*>\s*){1,2}/;

/** The public file server: pictures and videos. Drawings suit every size that is asked for. */
export function files() {
  return new Hono()
    .get('/products/:name{.+\\.svg}', (c) => {
      const [, key, part] = c.req.param('name').match(/(.+?)(?:-([2-4]))?\.svg/) ?? [];
      const hue = 36 * Number(c.req.query('shop') ?? 0); // every shop has walls of its own colour
      const picture = readFileSync(`server/content/art/products/${key}.svg`, 'utf8')
        .replace(/viewBox="[^"]*"/, (whole) => (part ? `viewBox="${PARTS[Number(part)]}"` : whole))
        .replace(BACKDROP, (backdrop) => `<g style="filter:hue-rotate(${hue}deg)">${backdrop}</g>`);
      return c.body(picture, 200, { 'content-type': 'image/svg+xml' });
    })
    .get('/videos/*', serveStatic({ root: 'server/content' }))
    .use(serveStatic({ root: 'server/content/art' }));
}

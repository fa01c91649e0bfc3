import { existsSync, readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { objectStore } from './objectStore';

/** Which parts of a product's drawing stand for its further pictures: "lip-tint-velvet-2.svg". */
const PARTS = ['', '', '150 150 300 300', '0 120 420 420', '180 60 420 420'];

/** The wall and the floor behind a product: the drawing's first one or two shapes. */
const BACKDROP = /(?<=<\/defs>\s*)(<path(?=[^>]*[hH]600)(?=[^>]*url\()[^>]*>\s*){1,2}/;

/** Banners are drawn for the home page. Elsewhere they are higher, with more of their ground. */
const HIGHER = [
  ['height="240" viewBox="0 0 1028 240"', 'height="330" viewBox="0 -45 1028 330"'],
  ['y="0" width="1028" height="240"', 'y="-45" width="1028" height="330"'],
] as const;

/** Stands for the still of a video that a creator has published. */
const ANY_STILL = 'server/content/videos/unboxing.jpg';

/** The public file server: pictures and videos. Drawings suit every size that is asked for. */
export function files() {
  return new Hono()
    .use(async (c, next) => {
      if (!c.req.query('x-oss-process')?.startsWith('video/snapshot')) return next();
      const still = `server/content${c.req.path.replace(/\.\w+$/, '.jpg')}`;
      const picture = readFileSync(existsSync(still) ? still : ANY_STILL);
      return c.body(picture, 200, { 'content-type': 'image/jpeg' });
    })
    .get('/products/:name{.+\\.svg}', (c) => {
      const [, key, part] = c.req.param('name').match(/(.+?)(?:-([2-4]))?\.svg/) ?? [];
      const hue = 36 * Number(c.req.query('shop') ?? 0); // every shop has walls of its own colour
      const picture = readFileSync(`server/content/art/products/${key}.svg`, 'utf8')
        .replace(/viewBox="[^"]*"/, (whole) => (part ? `viewBox="${PARTS[Number(part)]}"` : whole))
        .replace(BACKDROP, (backdrop) => `<g style="filter:hue-rotate(${hue}deg)">${backdrop}</g>`);
      return c.body(picture, 200, { 'content-type': 'image/svg+xml' });
    })
    .get('/banners/:site/:name', (c) => {
      const { site, name } = c.req.param();
      const banner = readFileSync(`server/content/art/banners/${name}`, 'utf8');
      const picture = site === '1' ? banner : HIGHER.reduce((svg, [from, to]) => svg.replace(from, to), banner);
      return c.body(picture, 200, { 'content-type': 'image/svg+xml' });
    })
    .get('/file/video_code_tutorial.mp4', serveStatic({ path: 'server/content/videos/add-product.mp4' }))
    .get('/videos/*', serveStatic({ root: 'server/content' }))
    .use(serveStatic({ root: 'server/content/art' }))
    .route('/', objectStore());
}

import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** The public file server: pictures and videos. Drawings suit every size that is asked for. */
export function files() {
  return new Hono()
    .get('/videos/*', serveStatic({ root: 'server/content' }))
    .use(serveStatic({ root: 'server/content/art' }));
}

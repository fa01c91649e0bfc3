import { readFileSync } from 'node:fs';
import { Hono } from 'hono';
import type { Control, Rule } from './Control';
import type { World } from './world/World';

/** `/_control`: a page to try the application with, and its calls for scripts. */
export function controlPage(control: Control, worlds: World[]) {
  const state = () => ({
    rules: control.rules,
    requests: control.requests,
    phone: control.phone,
    published: control.published,
    creators: worlds.flatMap(({ country, people }) =>
      people.filter(({ role }) => role).map(({ role, token, user }) => ({ country, role, token, user })),
    ),
  });

  return new Hono()
    .get('/', (c) => c.html(readFileSync('server/phone/control.html', 'utf8')))
    .get('/state', (c) => c.json(state()))
    .post('/rules', async (c) => {
      control.rules.splice(0, Number.POSITIVE_INFINITY, ...(await c.req.json<Rule[]>()));
      return c.json(state());
    })
    .post('/published', async (c) => {
      control.published = await c.req.text();
      return c.json(state());
    })
    .post('/open', async (c) => c.body(null, control.open(await c.req.text()) ? 204 : 404))
    .post('/share', async (c) => c.json(control.phone.shared.push(await c.req.text())))
    .post('/save', async (c) => c.json(control.phone.saved.push(await c.req.text())))
    .get('/gallery', (c) => c.json(control.phone.galleryOpen));
}

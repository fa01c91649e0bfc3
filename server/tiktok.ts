import { Hono } from 'hono';
import type { World } from './world/World';

/** What the application sees of TikTok: the page that asks whether it may know the user. */
export function tiktok(worlds: World[]) {
  return new Hono().get('/v2/auth/authorize/', (c) => {
    const back = (person: { token: string }) => {
      const address = new URL(c.req.query('redirect_uri') ?? 'http://localhost');
      address.searchParams.set('code', `code-${person.token}`);
      address.searchParams.set('state', c.req.query('state') ?? '');
      return address.href;
    };
    const creators = worlds.flatMap(({ people }) => people).filter(({ role }) => role);
    return c.html(creators.map((person) => `<p><a href="${back(person)}">${person.profile.name}</a>`).join('\n'));
  });
}

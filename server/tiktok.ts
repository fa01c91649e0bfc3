import { Hono } from 'hono';
import { html } from 'hono/html';
import { webPage } from './pages/webPage';
import type { World } from './world/World';

/** What the application sees of TikTok: the page that asks whether it may know the creator. */
export function tiktok(worlds: World[]) {
  return new Hono().get('/v2/auth/authorize/', (c) => {
    const { redirect_uri = '', state = '' } = c.req.query();
    const back = (answer: Record<string, string>) => `${redirect_uri}?${new URLSearchParams({ ...answer, state })}`;
    const creators = worlds.flatMap(({ people }) => people).filter(({ role }) => role);

    return c.html(
      webPage(
        'TikTok',
        html`<style>
            a { display: block; margin: 10px 0; padding: 12px 16px; border-radius: 10px; background: #f1f1f3; color: inherit; text-decoration: none }
            small { color: #808080 }
          </style>
          <h1>Vantaro would like to know who you are</h1>
          ${creators.map(({ id, role, profile }) => html`<a href="${back({ code: `code-${id}` })}">${profile.name} <small>${role}</small></a>`)}
          <h1>Other answers</h1>
          <a href="${back({ error: 'access_denied' })}">Cancel</a>
          <a href="${back({ error: 'server_error' })}">Fail</a>
          <a href="${back({ code: '' })}">Answer without a code</a>`,
      ),
    );
  });
}

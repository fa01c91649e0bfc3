import { createHash } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { webPage } from './pages/webPage';
import { settings } from './settings';
import { tiktokVideos } from './world/tiktokVideos';
import type { World } from './world/World';

/** What the application sees of TikTok: the page that asks whether it may know the creator, and their videos. */
export function tiktok(worlds: World[]) {
  const people = worlds.flatMap(({ people }) => people);
  const admin = worlds[0]?.hosts.admin;
  /** Where TikTok may return to: the admin host, from its web page, and that host's page for phones. */
  const registered = [admin, `${admin}${settings.EXPO_PUBLIC_TIKTOK_RETURN_PAGE}`];

  function authorize(c: Context) {
    const { redirect_uri = '', state = '', code_challenge } = c.req.query();
    const isKnown = registered.includes(redirect_uri);
    const isHashed = code_challenge === undefined || /^[\da-f]{64}$/.test(code_challenge);
    if (!isKnown || !isHashed) {
      const reason = isKnown ? 'code_challenge' : 'redirect_uri';
      return c.html(webPage('TikTok', html`<h1>Something went wrong</h1><p>${reason}</p>`), 400);
    }

    const back = (answer: Record<string, string>) => `${redirect_uri}?${new URLSearchParams({ ...answer, state })}`;
    const code = (id: number) => writeCode({ id, redirect_uri, code_challenge });
    const creators = people.filter(({ role }) => role);
    return c.html(
      webPage(
        'TikTok',
        html`<style>
            a { display: block; margin: 10px 0; padding: 12px 16px; border-radius: 10px; background: #f1f1f3; color: inherit; text-decoration: none }
            small { color: #808080 }
          </style>
          <h1>Vantaro would like to know who you are</h1>
          ${creators.map(({ id, role, profile }) => html`<a href="${back({ code: code(id) })}">${profile.name} <small>${role}</small></a>`)}
          <h1>Other answers</h1>
          <a href="${back({ error: 'access_denied' })}">Cancel</a>
          <a href="${back({ error: 'server_error' })}">Fail</a>
          <a href="${back({ code: '' })}">Answer without a code</a>`,
      ),
    );
  }

  /** Gives a creator's access token to whoever has their code. No secret is asked for: the sample world has none. */
  async function giveToken(c: Context) {
    const { code, redirect_uri, code_verifier } = await c.req.parseBody<Record<string, string>>();
    const id = exchangeCode({ authCode: code, redirectUri: redirect_uri, codeVerifier: code_verifier });
    const creator = people.find((person) => person.id === id);
    if (!creator) return c.json({ error: 'invalid_grant' }, 400);
    return c.json({ token_type: 'Bearer', access_token: creator.token });
  }

  /** Whose access token the request has. */
  function creatorOf(c: Context) {
    const token = c.req.header('authorization')?.replace('Bearer ', '');
    return people.find((person) => token && person.token === token);
  }

  function tellUser(c: Context) {
    const creator = creatorOf(c);
    if (!creator) return c.json(INVALID_TOKEN, 401);
    const { followers, introduce, profile } = creator;
    const user = { display_name: profile.name, bio_description: introduce, follower_count: followers };
    return c.json({ data: { user }, error: { code: 'ok' } });
  }

  /** The creator's own videos. */
  async function listVideos(c: Context) {
    const creator = creatorOf(c);
    if (!creator) return c.json(INVALID_TOKEN, 401);
    const { cursor, max_count } = await c.req.json();
    const videos = tiktokVideos(creator);
    const end = cursor + max_count;
    const data = { videos: videos.slice(cursor, end), cursor: end, has_more: end < videos.length };
    return c.json({ data, error: { code: 'ok' } });
  }

  return new Hono()
    .get('/v2/auth/authorize/', authorize)
    .post('/v2/oauth/token/', giveToken)
    .get('/v2/user/info/', tellUser)
    .post('/v2/video/list/', listVideos);
}

const INVALID_TOKEN = { data: {}, error: { code: 'access_token_invalid' } };

/** What stands behind a code: who gave it, and to whom. */
type Grant = { id: number; redirect_uri: string; code_challenge?: string };

const writeCode = (grant: Grant) => Buffer.from(JSON.stringify(grant)).toString('base64url');

/** The number of the creator who gave a code, as TikTok tells our server: only when it knows what the code was asked with. */
export function exchangeCode({ authCode = '', redirectUri = '', codeVerifier }: Record<string, string | undefined>) {
  const grant: Partial<Grant> = authCode ? JSON.parse(Buffer.from(authCode, 'base64url').toString()) : {};
  const challenge = codeVerifier && createHash('sha256').update(codeVerifier).digest('hex');
  return grant.redirect_uri === redirectUri && grant.code_challenge === challenge ? grant.id : undefined;
}

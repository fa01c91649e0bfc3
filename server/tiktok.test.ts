/*
 * Checks the sample TikTok server through `server.request`, without a network: where its
 * authorisation page agrees to return to, and how it pages through videos. Both tests share one
 * world, and the second gives a creator a token in it.
 */
import type { SampleHosts } from '@/platform/samplePhone';
import { tiktok } from './tiktok';
import { World } from './world/World';

const world = new World('ID', { admin: 'https://admin', files: 'https://files' } as SampleHosts);
const server = tiktok([world]);
/**
 * 64 hexadecimal digits, the form that `authorize` demands of a challenge.
 */
const hashed = 'a1'.repeat(32);

test.each([
  ['a page that was registered', 'https://admin/tiktok', hashed, 200],
  ["the admin host, from TikTok's web page", 'https://admin', undefined, 200],
  ['a link into the application', 'vantaro://oauthresponse', hashed, 400],
  [
    'a registered page, with a challenge in base64',
    'https://admin/tiktok',
    'oaGhoaGhoaGhoaGhoaGhoaGhoaGhoaGhoaGhoaGhoaE',
    400,
  ],
])('returns to %s', async (_, redirect_uri, code_challenge, status) => {
  // A missing challenge is left out, as `URLSearchParams` would send the word "undefined", which
  // fails the check for hexadecimal digits.
  const query = new URLSearchParams({ redirect_uri, ...(code_challenge && { code_challenge }) });
  expect((await server.request(`/v2/auth/authorize/?${query}`)).status).toBe(status);
});

test("lists a creator's videos by tens, newest first", async () => {
  const [person] = world.people.filter(({ role }) => role === 'wenlo');
  Object.assign(person ?? {}, { token: 'access' });
  const ask = async (cursor: number, token: string) => {
    const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
    const body = JSON.stringify({ cursor, max_count: 10 });
    return (await server.request('/v2/video/list/', { method: 'POST', headers, body })).json();
  };

  const pages = [];
  // Each answer's cursor is where the next page starts: 0, 10, 20 and so on, until `has_more` is
  // false.
  for (let cursor = 0, more = true; more; ) {
    const { data } = await ask(cursor, 'access');
    pages.push(data.videos);
    cursor = data.cursor;
    more = data.has_more;
  }
  expect(pages.length).toBeGreaterThan(2);
  // The last page may be shorter, so it is not counted.
  expect(pages.slice(0, -1).every((videos) => videos.length === 10)).toBe(true);
  const times = pages.flat().map(({ create_time }) => create_time);
  expect(times).toEqual([...times].sort((a, b) => b - a));
  expect((await ask(0, 'foreign')).data.videos).toBeUndefined();
});

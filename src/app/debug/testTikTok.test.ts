/*
 * Plays the whole sign-in against the sample TikTok server within the process. The mocked
 * `openSession` loads the consent page and presses a link, the mocked `fetch` passes requests to
 * the same server, and the logged steps are what the tests compare.
 */
import { openSession } from '@/platform/openSession';
import type { SampleHosts } from '@/platform/samplePhone';
import { tiktok } from '../../../server/tiktok';
import { World } from '../../../server/world/World';
import { testTikTok } from './testTikTok';

jest.mock('@/platform/openSession');
jest.mock('expo-crypto', () => ({ getRandomBytes: (count: number) => require('node:crypto').randomBytes(count) }));

const admin = process.env.EXPO_PUBLIC_TEST_ADMIN_HOST;
const world = new World('ID', { admin, files: 'http://files' } as SampleHosts);
const server = tiktok([world]);

/** Presses a link of TikTok's page. */
async function answerWith(link: string) {
  const log = jest.spyOn(console, 'info').mockReturnValue();
  // A second `spyOn` within one test gives back the same spy, which still holds the calls of the
  // first run.
  log.mockClear();
  jest.mocked(openSession).mockImplementation(async (address) => {
    const page = await (await server.request(address)).text();
    const links = [...page.matchAll(/<a href="([^"]+)">([^<]+)/g)];
    const pressed = links.find(([, , name]) => name?.trim() === link)?.[1] ?? '';
    // The link comes from HTML, so its `&amp;` must become `&` again. Only the query is kept,
    // behind the address that leads back to the application.
    return pressed.replaceAll('&amp;', '&').replace(/^.*\?/, 'vantaro://oauthresponse?');
  });
  await testTikTok();
  return log.mock.calls.map(([text]) => text.replace('TikTok: ', ''));
}

beforeEach(() => {
  global.fetch = jest.fn(async (address, request) => server.request(String(address), request));
});

test('says how far it came, and how many videos there are', async () => {
  const creator = world.people.find(({ role }) => role) as World['people'][0];
  const steps = ['the creator has agreed', 'the code is exchanged', 'the user is read', '2 videos, and there are more'];
  expect(await answerWith(creator.profile.name)).toEqual(steps);
  jest.mocked(fetch).mockResolvedValue(new Response('{"error": "invalid_client"}'));
  expect(await answerWith(creator.profile.name)).toEqual([steps[0], 'the next step has failed']);
});

test('ends with a refusal', async () => {
  expect(await answerWith('Cancel')).toEqual([]);
  // The consent page is asked of the server directly, so `fetch` counts just the requests that
  // follow an agreement.
  expect(fetch).not.toHaveBeenCalled();
});

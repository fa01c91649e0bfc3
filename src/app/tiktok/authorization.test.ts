/*
 * Runs `authorize` against a mocked browser session and checks how the returned address becomes an
 * error code and a code for the server. `answerWith` builds that address from the state of the
 * request at hand, so a row can return the right state or a foreign one.
 */
import { createHash } from 'node:crypto';
import { queryString } from '@/app/tools/webAddress';
import { openSession } from '@/platform/openSession';
import { authorize } from './authorization';

jest.mock('@/platform/openSession');
// Real random bytes, not fixed ones: the last test needs two runs to differ.
jest.mock('expo-crypto', () => ({ getRandomBytes: (count: number) => require('node:crypto').randomBytes(count) }));

/** What TikTok's page returns to, made from the state that it was given. */
async function answerWith(back: (state: string) => string | undefined) {
  // The state is made inside `authorize`, so it can only be read from the address that is opened.
  jest.mocked(openSession).mockImplementation(async (address) => back(queryString(address).state ?? ''));
  return authorize();
}

// `decodeURI` turns %2A into "*" but keeps %2F, a reserved character. %E0%A4 is an incomplete
// UTF-8 sequence, on which it throws. A foreign state or a broken code still gives 0, with an
// empty code.
test.each([
  ['a grant', (state: string) => `vantaro://oauthresponse?code=a%2Ab%2Fc&state=${state}`, 0, 'a*b%2Fc'],
  ['a code that a foreign request asked for', () => 'vantaro://oauthresponse?code=abc&state=other', 0, ''],
  ['a broken code', (state: string) => `vantaro://oauthresponse?code=%E0%A4&state=${state}`, 0, ''],
  ['a refusal', (state: string) => `vantaro://oauthresponse?error=access_denied&state=${state}`, -2, ''],
  ['another error', (state: string) => `vantaro://oauthresponse?error=server_error&state=${state}`, -1, ''],
  ['leaving the page without an answer', () => undefined, -1, ''],
])('%s', async (_, back, errorCode, authCode) => {
  expect(await answerWith(back)).toMatchObject({ errorCode, authCode });
});

test('a browser that cannot open counts as a failure', async () => {
  jest.mocked(openSession).mockRejectedValue(new Error());
  expect(await authorize()).toMatchObject({ errorCode: -1 });
});

test('the challenge is made from the verifier, and nothing repeats', async () => {
  const first = await answerWith(() => undefined);
  const second = await answerWith(() => undefined);
  const address = jest.mocked(openSession).mock.lastCall?.[0] ?? '';

  // `lastCall` holds the address of the second run, so the challenge belongs to the second
  // verifier.
  const challenge = createHash('sha256').update(second.codeVerifier).digest('hex');
  expect(queryString(address).code_challenge).toBe(challenge);
  expect(first.codeVerifier).not.toBe(second.codeVerifier);
});

/*
 * Runs the sign-in and then three requests in a fixed order: the code is exchanged for a token,
 * and the token reads first the user, then a page of at most two videos. A line is logged after
 * each step, so the last one before a failure tells which step was reached.
 */
import { fetchJson } from '@/app/http/fetchJson';
import { TikTokAnswer } from '@/app/tiktok/authorization';
import type { TikTokAuthCode } from '@/app/tiktok/records';
import { TIKTOK_API, TikTokHelper } from '@/app/tiktok/TikTokHelper';

const USER_FIELDS = 'open_id,union_id,avatar_url,display_name,bio_description,follower_count,video_count';

/** Goes the whole way to a creator's videos without our server. The log says how far it came, and nothing secret. */
export async function testTikTok() {
  const { errorCode, ...code } = await TikTokHelper.getNewAuthCode();
  // A refusal ends the run without a line in the log.
  if (errorCode !== TikTokAnswer.GRANTED) return;
  try {
    log('the creator has agreed');
    const token = await exchange(code);
    log('the code is exchanged');
    await readUser(token);
    log('the user is read');
    const page = await TikTokHelper.getTiktokVideoList({ accessToken: token.access_token }, 0, 2);
    log(`${page?.videos?.length ?? 0} videos${page?.has_more ? ', and there are more' : ''}`);
  } catch {
    // The error itself stays out of the log.
    log('the next step has failed');
  }
}

const log = (text: string) => console.info(`TikTok: ${text}`);

type Token = { error?: string; token_type: string; access_token: string };

async function exchange({ authCode, redirectUri, codeVerifier = '' }: TikTokAuthCode): Promise<Token> {
  const form = new URLSearchParams({
    client_key: process.env.EXPO_PUBLIC_TIKTOK_CLIENT_KEY,
    // Only a developer's own build has it.
    client_secret: (__DEV__ && process.env.EXPO_PUBLIC_TIKTOK_CLIENT_SECRET) || '',
    code: authCode,
    grant_type: 'authorization_code',
    redirect_uri: redirectUri,
    code_verifier: codeVerifier,
  });
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded', 'Cache-Control': 'no-cache' };
  // As a template string the form becomes URL-encoded text, which the content type announces.
  const token = await fetchJson(`${TIKTOK_API}/v2/oauth/token/`, { method: 'POST', headers, body: `${form}` });
  // `fetchJson` hands over any JSON that comes with status 200, so a refusal in such an answer
  // shows only in this field.
  if (token.error) throw new Error('The code was refused');
  return token;
}

async function readUser({ token_type, access_token }: Token) {
  const headers = { Authorization: `${token_type} ${access_token}` };
  const { error } = await fetchJson(`${TIKTOK_API}/v2/user/info/?fields=${USER_FIELDS}`, { headers });
  // The answer has an `error` object on success, too, with the code "ok": its presence alone says
  // nothing.
  if (error.code !== 'ok') throw new Error('The user was refused');
}

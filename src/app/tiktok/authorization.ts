import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomBytes } from 'expo-crypto';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { queryString } from '@/app/tools/webAddress';
import { openSession } from '@/platform/openSession';
import { samplePhone } from '@/platform/samplePhone';

/** How the creator answered. Only `GRANTED` comes with a code, and even that may be empty. No answer is a failure. */
export const TikTokAnswer = { GRANTED: 0, FAILED: -1, CANCELLED: -2 };

type TikTokAuthResult = {
  errorCode: number;
  authCode: string;
  /** What the server needs to exchange the code. */
  codeVerifier: string;
  redirectUri: string;
};

/** Where the phone's browser returns to: TikTok knows only web addresses, so a page of ours leads on to this one. */
const RETURN_LINK = 'vantaro://oauthresponse';

const HOST = samplePhone?.hosts.tiktok ?? process.env.EXPO_PUBLIC_TIKTOK_HOST;
const CLIENT_KEY = process.env.EXPO_PUBLIC_TIKTOK_CLIENT_KEY;
const SCOPE = 'user.info.basic,video.list,user.info.profile,user.info.stats';

/** TikTok's page that asks the creator. It returns the `state`, which tells our own request from a foreign one. */
export const authorizationAddress = (redirectUri: string, state: string) =>
  `${HOST}/v2/auth/authorize/?client_key=${CLIENT_KEY}&scope=${SCOPE}&response_type=code&redirect_uri=${redirectUri}&state=${state}`;

/** A text that nobody can guess. */
export const secretText = () => base64Url(getRandomBytes(32));

/** Asks in the phone's browser, where the creator is signed in to TikTok already. */
export async function authorize(): Promise<TikTokAuthResult> {
  const state = secretText();
  const codeVerifier = secretText();
  const challenge = bytesToHex(sha256(utf8ToBytes(codeVerifier))); // TikTok wants it in hexadecimal digits
  const redirectUri = ApiEnvironment.getAdminHost() + process.env.EXPO_PUBLIC_TIKTOK_RETURN_PAGE;
  const address = `${authorizationAddress(redirectUri, state)}&code_challenge=${challenge}&code_challenge_method=S256`;

  const result = { authCode: '', codeVerifier, redirectUri };
  const returned = await openSession(address, RETURN_LINK).catch(() => undefined);
  const { error } = queryString(returned ?? '');
  if (error === 'access_denied') return { ...result, errorCode: TikTokAnswer.CANCELLED };
  if (!returned || error) return { ...result, errorCode: TikTokAnswer.FAILED };
  return { ...result, errorCode: TikTokAnswer.GRANTED, authCode: codeIn(returned, state) };
}

/** The code in the address that TikTok returned to, '' when there is none, or one that another request asked for. */
export function codeIn(address: string, wantedState: string) {
  const { code = '', state } = queryString(address);
  try {
    return state === wantedState ? decodeURI(code) : '';
  } catch {
    return ''; // broken
  }
}

const base64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';

const BUCKET = process.env.EXPO_PUBLIC_UPLOAD_BUCKET;
const REGION = process.env.EXPO_PUBLIC_UPLOAD_REGION;
const KEY_ID = process.env.EXPO_PUBLIC_UPLOAD_KEY_ID;
const KEY_SECRET = process.env.EXPO_PUBLIC_UPLOAD_KEY_SECRET;

/** By how much a phone's clock may be wrong, in seconds. */
const TOLERANCE = 12 * 60 * 60;

/**
 * An address of the object store to which one file can be PUT, under this name and with this content type. The store
 * calls the way it is signed "OSS4-HMAC-SHA256".
 */
export function signedAddress(name: string, type: string, now = new Date()) {
  const begin = new Date(now.getTime() - 1000 * TOLERANCE);
  const time = begin.toISOString().replace(/[-:]|\.\d+/g, '');
  const scope = [time.slice(0, 8), REGION, 'oss', 'aliyun_v4_request'];
  const query = new URLSearchParams({
    'x-oss-credential': [KEY_ID, ...scope].join('/'),
    'x-oss-date': time,
    'x-oss-expires': String(2 * TOLERANCE),
    'x-oss-signature-version': 'OSS4-HMAC-SHA256',
  });
  const request = ['PUT', `/${BUCKET}/${name}`, query, `content-type:${type}\n`, '', 'UNSIGNED-PAYLOAD'].join('\n');
  const text = ['OSS4-HMAC-SHA256', time, scope.join('/'), bytesToHex(sha256(utf8ToBytes(request)))].join('\n');
  const key = scope.reduce(sign, utf8ToBytes(`aliyun_v4${KEY_SECRET}`));
  query.set('x-oss-signature', bytesToHex(sign(key, text)));
  return `${ApiEnvironment.getUploadHost()}/${name}?${query}`;
}

const sign = (key: Uint8Array, text: string) => hmac(sha256, key, utf8ToBytes(text));

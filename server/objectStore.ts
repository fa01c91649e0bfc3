/*
 * Keeps uploaded files in memory and hands them out again by their path. An upload must carry an
 * address signed as Alibaba Cloud OSS does it in version 4; `refusal` computes the signature again
 * from the request and compares. Reading needs no signature.
 */
import { createHash, createHmac } from 'node:crypto';
import { Hono } from 'hono';
import { settings } from './settings';

const { EXPO_PUBLIC_UPLOAD_BUCKET: BUCKET, EXPO_PUBLIC_UPLOAD_KEY_SECRET: SECRET } = settings;

/** The pictures and videos that creators publish. Whoever has a signed address can add the one file that it names. */
export function objectStore() {
  // Made anew by each call of `objectStore`, so every store has files of its own, and they last as
  // long as the process.
  const files = new Map<string, { type: string; content: ArrayBuffer }>();
  return new Hono()
    .put('*', async (c) => {
      // The type is part of what was signed, so it must arrive exactly as the signer named it.
      const type = c.req.header('content-type') ?? '';
      const reason = refusal(new URL(c.req.url), type);
      if (reason) return c.text(reason, 403);
      files.set(c.req.path, { type, content: await c.req.arrayBuffer() });
      return c.body(null);
    })
    .get('/app/*', async (c) => {
      const file = files.get(c.req.path);
      return file ? c.body(file.content, 200, { 'content-type': file.type }) : c.notFound();
    });
}

/** Why the address opens nothing, if it doesn't. */
function refusal({ pathname, searchParams: query }: URL, type: string) {
  if (!pathname.startsWith('/app/')) return 'The key may only add files below "app/"';
  const time = query.get('x-oss-date') ?? '';
  // Drops the key's name, the first part of the credential; the rest is the scope.
  const [, ...scope] = query.get('x-oss-credential')?.split('/') ?? [];
  const signature = query.get('x-oss-signature');
  // A signature can't cover itself, so it is taken out before the remaining parameters are sorted
  // and signed.
  query.delete('x-oss-signature');
  query.sort();
  const request = ['PUT', `/${BUCKET}${pathname}`, query, `content-type:${type}\n`, '', 'UNSIGNED-PAYLOAD'].join('\n');
  const digest = createHash('sha256').update(request).digest('hex');
  // Each part of the scope is signed with the result of the one before, so their order matters.
  const key = scope.reduce<Buffer | string>((key, part) => hmac(key, part), `aliyun_v4${SECRET}`);
  const expected = hmac(key, ['OSS4-HMAC-SHA256', time, scope.join('/'), digest].join('\n')).toString('hex');
  if (signature !== expected) return 'Wrong signature';

  // Adds the dashes and colons that `Date.parse` needs. With 3600 in `x-oss-expires` the address
  // lasts one hour from then.
  const begin = Date.parse(time.replace(/(....)(..)(..)T(..)(..)(..)Z/, '$1-$2-$3T$4:$5:$6Z'));
  if (Date.now() < begin) return 'Too early';
  if (Date.now() > begin + 1000 * Number(query.get('x-oss-expires'))) return 'Too late';
}

const hmac = (key: Buffer | string, text: string) => createHmac('sha256', key).update(text).digest();

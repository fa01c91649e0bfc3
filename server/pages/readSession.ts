import { createDecipheriv, createHash } from 'node:crypto';
import { settings } from '../settings';

const passphrase = settings.EXPO_PUBLIC_WEB_TOKEN_PASSPHRASE;

/** The session token that the application has encrypted for our web pages, as `openssl enc -d -md md5` reads it. */
export function readSession(encrypted: string) {
  const bytes = Buffer.from(encrypted, 'base64');
  const salt = bytes.subarray(8, 16);
  const hash = (before: Buffer) => createHash('md5').update(before).update(`${passphrase}`).update(salt).digest();
  const first = hash(Buffer.alloc(0));
  const second = hash(first);

  const decipher = createDecipheriv('aes-256-cbc', Buffer.concat([first, second]), hash(second));
  return decipher.update(bytes.subarray(16), undefined, 'utf8') + decipher.final('utf8');
}

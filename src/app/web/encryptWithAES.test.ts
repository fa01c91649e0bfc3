/*
 * Checks encryption and decryption against one known text, passphrase and result.
 */
import { getRandomBytes } from 'expo-crypto';
import { decryptWithAES, encryptWithAES } from './encryptWithAES';

jest.mock('expo-crypto');

test('gives what OpenSSL gives for the same salt, and reads it again', () => {
  // The salt goes into both the key and the output, so without a fixed one the result would differ
  // from run to run.
  jest.mocked(getRandomBytes).mockReturnValue(Uint8Array.of(1, 2, 3, 4, 5, 6, 7, 8));
  // openssl enc -aes-256-cbc -md md5 -S 0102030405060708 -pass pass:abcdefghijklmnop
  const encrypted = 'U2FsdGVkX18BAgMEBQYHCB0bcLjYpJiUe6Rhb+uyezo=';
  expect(encryptWithAES('a token ฿', 'abcdefghijklmnop')).toBe(encrypted);
  expect(decryptWithAES(encrypted, 'abcdefghijklmnop')).toBe('a token ฿');
});

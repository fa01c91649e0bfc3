import { getRandomBytes } from 'expo-crypto';
import { encryptWithAES } from './encryptWithAES';

jest.mock('expo-crypto');

test('gives what OpenSSL gives for the same salt', () => {
  jest.mocked(getRandomBytes).mockReturnValue(Uint8Array.of(1, 2, 3, 4, 5, 6, 7, 8));
  // openssl enc -aes-256-cbc -md md5 -S 0102030405060708 -pass pass:abcdefghijklmnop
  expect(encryptWithAES('a token ฿', 'abcdefghijklmnop')).toBe('U2FsdGVkX18BAgMEBQYHCB0bcLjYpJiUe6Rhb+uyezo=');
});

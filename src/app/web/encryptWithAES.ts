import { cbc } from '@noble/ciphers/aes.js';
import { bytesToUtf8 } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomBytes } from 'expo-crypto';

/** Encrypts a text as `openssl enc -aes-256-cbc -md md5 -base64` does: each time with another salt. */
export function encryptWithAES(text: string, passphrase: string) {
  const salt = getRandomBytes(8);
  const encrypted = cipher(passphrase, salt).encrypt(utf8ToBytes(text));
  return btoa(String.fromCharCode(...utf8ToBytes('Salted__'), ...salt, ...encrypted));
}

/** For pages to come. Reads such a text again. */
export function decryptWithAES(encrypted: string, passphrase: string) {
  const bytes = Uint8Array.from(atob(encrypted), (letter) => letter.charCodeAt(0));
  return bytesToUtf8(cipher(passphrase, bytes.slice(8, 16)).decrypt(bytes.slice(16)));
}

function cipher(passphrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  // 32 bytes of key, then 16 of initialisation vector: hashes of the hashes before.
  let hash = md5(secret);
  let bytes = hash;
  while (bytes.length < 48) {
    hash = md5(concatBytes(hash, secret));
    bytes = concatBytes(bytes, hash);
  }
  return cbc(bytes.slice(0, 32), bytes.slice(32));
}

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';

/** What a saved picture or video is called in the gallery, without extension: one address, one name. */
export const fileName = (address: string) => `vantaro_${hash(address)}`;

/** A short text that stands for a long one. */
export function hash(text: string) {
  let number = 5381;
  for (let index = text.length - 1; index >= 0; index--) number = (number * 33 + text.charCodeAt(index)) % 2 ** 32;
  number %= 2 ** 31;

  let letters = '';
  do {
    letters += LETTERS[number % 64];
    number = Math.floor(number / 64);
  } while (number > 0);
  return letters;
}

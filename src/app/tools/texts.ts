import { asText } from './untrusted';

/** Whether there is nothing to show. The servers write "null" and "[]" for nothing too; 0 and false are something. */
export function isEmptyStr(value: unknown) {
  return value == null || ['', 'null', '[]'].includes(String(value));
}

export const isNotEmptyStr = (value: unknown) => !isEmptyStr(value);

export const getNotNullStr = (value: unknown) => (isEmptyStr(value) ? '' : String(value));

/** What the server leaves out isn't known, which is not the same as 0. */
export const ifKnown = <Value>(value: Value | undefined, write: (value: Value) => string) =>
  value === undefined ? '-' : write(value);

/** A name on TikTok, as it is written there: "@sinta". */
export const atName = (name: string | null | undefined) => (isEmptyStr(name) ? '' : `@${name}`);

/** The text with its middle hidden: "81**90". One that is shorter than `keep` stays as it is. */
export function addStar(value: string | number, keep = 2, mask = '**') {
  const text = asText(value) ?? '';
  const letters = text.match(LETTER) ?? [];
  return letters.length < keep ? text : [...letters.slice(0, keep), mask, ...letters.slice(-keep)].join('');
}

/** A letter with the vowels and tones that Thai sets above or below it. */
const LETTER = /.[\u0E31\u0E34-\u0E3A\u0E47-\u0E4E]*/gsu;

/** An account number of which only the end can be read: "******7890". Some servers send it as a number. */
export function getBankNumber(number: string | number = '', keep = 4) {
  const digits = String(number);
  return digits.length <= 4 ? digits : digits.slice(-keep).padStart(digits.length, '*');
}

/** Puts the values where a text says "{1}", "{2}" ... What a value itself says stays as it is. */
export function fillIn(text: string, ...values: (string | number)[]) {
  return text.replace(/\{(\d)\}/g, (placeholder, place) => String(values[place - 1] ?? placeholder));
}

/*
 * Checks what counts as empty, how names and account numbers are masked, and how places in a text
 * are filled.
 */
import { addStar, fillIn, getBankNumber, isEmptyStr } from './texts';

test.each([
  ['', true],
  ['null', true],
  ['[]', true],
  [undefined, true],
  [[], true],
  [0, false],
  [false, false],
  [' ', false],
])('whether %j is empty: %s', (value, empty) => {
  expect(isEmptyStr(value)).toBe(empty);
});

// A Thai tone or upper vowel stays with its letter, so "ล็ก" counts as two letters, not three.
test('hides the middle of a text and the start of an account number', () => {
  expect(addStar('81234567890')).toBe('81**90');
  expect(addStar('น้ำใส แก้วกานดา')).toBe('น้ำ**ดา');
  expect(addStar('มะปราง ครัวเล็ก')).toBe('มะ**ล็ก');
  expect(getBankNumber('1234567890')).toBe('******7890');
  expect(getBankNumber(1234567890)).toBe('******7890');
  expect(getBankNumber('1234567890', 2)).toBe('********90');
  expect(getBankNumber('1234')).toBe('1234');
});

// Filling in is a single pass, and "$&" in a value has no special meaning.
test('a value is not taken for a place to fill in', () => {
  expect(fillIn('{1} invites {2}', 'a$&{2}', 'Rina')).toBe('a$&{2} invites Rina');
});

import { addStar, fillIn, getBankNumber, isEmptyStr, processNumber } from './texts';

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

test('hides the middle of a text and the start of an account number', () => {
  expect(addStar('81234567890')).toBe('81**90');
  expect(getBankNumber('1234567890')).toBe('******7890');
  expect(getBankNumber('1234')).toBe('1234');
});

test.each([
  ['012', 'before'],
  ['12.75', '12'],
  ['1.2.3', 'before'],
  ['.', 'before'],
  ['12a', 'before'],
  ['', ''],
])('typing %j gives %j', (typed, taken) => {
  expect(processNumber(typed, 'before')).toBe(taken);
});

test('an account number may begin with 0', () => {
  expect(processNumber('012', 'before', true)).toBe('012');
});

test('a value is not taken for a place to fill in', () => {
  expect(fillIn('{1} invites {2}', 'a$&{2}', 'Rina')).toBe('a$&{2} invites Rina');
});

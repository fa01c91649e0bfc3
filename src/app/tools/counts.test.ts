/*
 * Checks how counts, amounts and percentages are shortened, rounded or cut.
 */
import { AppModel } from '@/app/AppModel';
import { findMin, floorDot, formatRoundNum, shortNumber } from './counts';

// Cutting keeps 999999 at 999.9K, where rounding would give 1000K. Nothing is larger than M, hence
// 2500M.
test.each([
  [0, '0'],
  [0.05, '0'],
  ['abc', '0'],
  [12.345, '12.3'],
  [999, '999'],
  [1050, '1K'],
  [1999, '1.9K'],
  [999999, '999.9K'],
  ['1500000', '1.5M'],
  [2500000000, '2500M'],
])('%s is shown as %s', (value, text) => {
  expect(shortNumber(value)).toBe(text);
});

// 200000 hundredths are 2000, so 2K.
test('only amounts outside Indonesia come in hundredths', () => {
  AppModel.setCountry('TH');
  expect(shortNumber(200000, true)).toBe('2K');
  AppModel.setCountry('ID');
  expect(shortNumber(200000, true)).toBe('200K');
});

// Rounding can add a digit: 95 has the size 10, and 9.5 tens become 10 tens, which is 100.
test.each([
  [undefined, 0],
  [7, 7],
  [95, 100],
  [149.6, 200],
  [1234, 1000],
  [1560, 2000],
])('%s is roughly %s', (value, rounded) => {
  expect(formatRoundNum(value)).toBe(rounded);
});

test('the smallest of several records', () => {
  expect(findMin([{ price: 3 }, { price: -1 }, { price: 2 }], 'price')).toBe(-1);
  expect(() => findMin([], 'price')).toThrow();
});

// An empty value gives the text '0', a number gives a number.
test.each([
  [0.29, 0.29],
  ['12.349', 12.34],
  [0.0000001, 0],
  ['', '0'],
])('%s cut to two decimals is %s', (value, cut) => {
  expect(floorDot(value, 2)).toBe(cut);
});

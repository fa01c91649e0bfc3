/*
 * Gives the same text to both filters and pins what each field keeps; '' means that it is emptied.
 * '05' is no amount, but a whole account number.
 */
import { typedAccountNumber, typedAmount } from './typedNumbers';

test.each([
  ['150000', '150000', '150000'],
  ['0', '0', '0'],
  ['05', '', '05'],
  ['150.', '150.', '150'],
  ['456.78', '456.78', ''],
  ['1.500.000', '1.500.000', ''],
  ['1,500', '', ''],
  ['.', '', ''],
  ['-5', '', ''],
  ['1e5', '', ''],
  ['Infinity', '', ''],
  [' ', '', ''],
  ['12 34', '', ''],
  ['00123456789012345678901', '', '00123456789012345678901'],
])('%j is the amount %j and the account number %j', (typed, amount, accountNumber) => {
  expect(typedAmount(typed)).toBe(amount);
  expect(typedAccountNumber(typed)).toBe(accountNumber);
});

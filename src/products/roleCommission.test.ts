/*
 * Checks that the rate is cut first and the amount after it.
 */
import { roleCommission } from './roleCommission';

// Second row: 1234 * 15050 / 10000 = 1857.17, which is cut to 1857.
test.each([
  ['the rate is cut, not rounded', 150000, 12.345, { rate: 12.34, amount: 18510 }],
  ['the amount is cut to whole units', 15050, 12.345, { rate: 12.34, amount: 1857 }],
  ['without a rate there is none', 150000, undefined, { rate: 0, amount: 0 }],
])('%s', (_, saleMinPrice, rate, expected) => {
  expect(roleCommission({ saleMinPrice }, rate)).toEqual(expected);
});

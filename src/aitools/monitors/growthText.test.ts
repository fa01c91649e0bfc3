/*
 * Checks growthText around its limits: 1.5% becomes 2%, and 100.4% is ">100%" though it would
 * round to 100.
 */
import { growthText } from './growthText';

test.each([
  [5, 1000, '<1%'],
  [15, 1000, '2%'],
  [1000, 1000, '100%'],
  [1004, 1000, '>100%'],
  [50, 0, '<1%'],
  [undefined, undefined, '<1%'],
])('%s of %s sales', (saleIncreasedQuantity, saleQuantity, text) => {
  expect(growthText({ saleIncreasedQuantity, saleQuantity })).toBe(text);
});

/*
 * Checks rounding, the plus sign above 10, and the way each country writes revenue.
 */
import { AppModel } from '@/app/AppModel';
import { roughCount, roughRevenue } from './salesTexts';

test.each([
  [1234, '1K+'],
  [1567, '2K+'],
  [11, '10+'],
  [8, '8'],
])('%p pieces are "%s"', (pieces, text) => {
  expect(roughCount(pieces)).toBe(text);
});

test.each([
  ['ID', 2_345_678, 'Rp2,000K+'],
  ['TH', 56_789, '฿60K+'],
] as const)('in %s, a revenue of %d is "%s"', (country, amount, text) => {
  // Must come first, as roughRevenue looks up the country's settings when called.
  AppModel.setCountry(country);
  expect(roughRevenue(amount)).toBe(text);
});

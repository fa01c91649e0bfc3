/*
 * Checks how a figure is split between two kinds of members, in amounts and percentages.
 */
import { figureParts } from './figureParts';

// In the first row 5 of 8 is 62.50%; gmvEst stays out of the total. An empty record gives 0.00%,
// not NaN.
test.each([
  [{ lowerGmvEst: 5, lowerLowerGmvEst: 3, gmvEst: 90 }, 'teamRevenue', ['Rp5', '62.50%', 'Rp3', '37.50%']],
  [{ teamSalesCoinEst: '1', partnerTaskCoinEst: 2 }, 'teamEstimated', ['Rp1', '33.33%', 'Rp2', '66.67%']],
  [{ lowerLowerSalesQuantity: 4 }, 'teamPieces', ['0', '0.00%', '4', '100.00%']],
  [{}, 'teamCompleted', ['Rp0', '0.00%', 'Rp0', '0.00%']],
] as const)('of %j, %s comes from Tollans and Wenlos so: %j', (figures, figure, expected) => {
  expect(figureParts(figures, figure).flatMap(({ value, percentText }) => [value, percentText])).toEqual(expected);
});

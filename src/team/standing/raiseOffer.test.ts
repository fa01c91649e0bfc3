/*
 * Checks when raiseOffer makes an offer and what it contains.
 */
import { raiseOffer } from './raiseOffer';

// The numbers are this month's limit, last month's and the tries left; 2 left of 3 reads as "1/3"
// used.
test.each([
  ['fewer members than last month', [30, 50, 2], { now: 30, goal: 50, tries: '1/3' }],
  ['no try left', [30, 50, 0], undefined],
  ['as many members as last month', [50, 50, 3], undefined],
  ['no limit this month', [undefined, 50, 2], undefined],
  ['nothing known yet', [], undefined],
])('%s: %j', (_, [maxLowerCount, lastMaxLowerCount, remainIncreaseCount], expected) => {
  expect(raiseOffer({ maxLowerCount, lastMaxLowerCount, remainIncreaseCount })).toEqual(expected);
});

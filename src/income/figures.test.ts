/*
 * Checks the sums, the shown texts and the changes of figures against one shared record.
 */
import { AppModel } from '@/app/AppModel';
import { changeText, figureOf, figureText } from './figures';

/**
 * Mixes numbers, a numeric string, a null and fields left out, so that the sums have to cope with
 * each of them.
 */
const stats = {
  activityCoin: 500,
  salesCoinEst: '1200',
  salesCoinEstPrev: 1550,
  salesCoinActual: 700,
  teamSalesCoinEst: 30,
  partnerTaskCoinEst: null as never,
  lowerGmvEst: 800,
  lowerGmvEstPrev: 500,
  lowerLowerGmvEst: 0,
  lowerGmvActual: 0,
  gmvEst: 999,
  gmvEstPrev: 1000,
  orderQuantity: 2,
  orderQuantityPrev: 3,
  gmvActual: -2500,
  lowerActiveUserCount: 4,
};

// For example, estimated is 500 + 1200 + 30 = 1730, and the average order is 999 / 2, rounded down
// to 499.
test.each([
  ['estimated', 1730],
  ['completed', 1200],
  ['ownEstimated', 1700],
  ['teamEstimated', 30],
  ['teamCompleted', 0],
  ['averageOrder', 499],
] as const)('%s adds up what the server sends', (figure, expected) => {
  expect(figureOf(stats, figure)).toBe(expected);
});

// The average changes by 499 - 333 = 166, as 1000 / 3 is rounded down before subtracting. A sum
// whose fields are missing in both periods still counts as comparable: "+Rp0".
test.each([
  ['ID', 'ownOrdersEstimated', 'Rp1.200', '-Rp350'],
  ['TH', 'ownOrdersEstimated', '฿12', '-฿3.5'],
  ['ID', 'teamCompleted', 'Rp0', '+Rp0'],
  ['TH', 'ownOrders', '2', '-1'],
  ['ID', 'averageOrder', 'Rp499', '+Rp166'],
  ['ID', 'ownRevenueCompleted', '-Rp2.500', undefined],
  ['ID', 'activeMembers', '4', undefined],
  ['ID', 'teamRevenue', 'Rp800', '+Rp300'], // the members' own members have sold nothing
  ['ID', 'teamRevenueCompleted', 'Rp0', undefined],
  ['ID', 'ownEstimated', 'Rp1.700', undefined], // nobody knows what activities brought before
] as const)('in %s %s reads %s, and its change %s', (country, figure, value, change) => {
  // Comes first, because the texts of amounts depend on the country.
  AppModel.setCountry(country);
  expect([figureText(stats, figure), changeText(stats, figure)]).toEqual([value, change]);
});

test('without orders there is no average one', () => {
  expect(figureOf({ gmvEst: 999, orderQuantity: 0 }, 'averageOrder')).toBe(0);
});

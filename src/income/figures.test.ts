import { changeOf, figureOf } from './figures';

const stats = {
  activityCoin: 500,
  salesCoinEst: '1200',
  salesCoinEstPrev: 1500,
  salesCoinActual: 700,
  teamSalesCoinEst: 30,
  partnerTaskCoinEst: null as never,
  gmvEst: 999,
  gmvEstPrev: 1000,
  orderQuantity: 2,
  orderQuantityPrev: 3,
};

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

test.each([
  ['ownOrdersEstimated', -300],
  ['teamEstimated', 30],
  ['averageOrder', 499 - 333],
] as const)('the change of %s', (figure, expected) => {
  expect(changeOf(stats, figure)).toBe(expected);
});

test('without orders there is no average one', () => {
  expect(figureOf({ gmvEst: 999, orderQuantity: 0 }, 'averageOrder')).toBe(0);
});

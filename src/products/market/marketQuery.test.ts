import { AppModel } from '@/app/AppModel';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { inOrder, withMax, withMin } from '@/ui/forms/ranges';
import { NO_FILTER } from './filters';
import { type MarketChoice, marketQuery } from './marketQuery';

const nothing: MarketChoice = { sort: 0, ascending: false, category: [], filter: NO_FILTER, withSamples: false };

test('asks for no more than was chosen', () => {
  expect(marketQuery(nothing)).toEqual({ sort: 0, sortType: 2 });
});

test.each([
  ['ID', 30_000],
  ['TH', 3_000_000],
] as const)('in %s a price of 30000 is sent as %d', (country, minPrice) => {
  AppModel.setCountry(country);
  const price = { min: 30_000, max: 60_000 };
  expect(marketQuery({ ...nothing, filter: { ...NO_FILTER, price } })).toMatchObject({
    minPrice,
    maxPrice: 2 * minPrice,
  });
});

test('a range with one bound is not sent, and of the categories only the deepest is', () => {
  const filter = { price: { min: 5 }, rate: { max: 5 }, sales: { min: 0, max: 50 } };
  const category = [1, 102].map((id) => ({ id, name: '' }));
  const query = marketQuery({ sort: 3, ascending: true, category, filter, withSamples: true });
  const expected = { sort: 3, sortType: 1, typeId: 102, minSaleQuantity: 0, maxSaleQuantity: 50, minSampleStock: 1 };
  expect(query).toEqual(expected);
});

test.each([
  ['TH', '007', { min: 7, max: 7 }],
  ['TH', '10.5', { min: 10, max: 10 }],
  ['TH', '150', { min: 100, max: 100 }],
  ['TH', '', { min: 0 }],
  ['TH', '-3', { min: 20, max: 30 }],
  ['ID', '10.5', { min: 20, max: 30 }],
] as const)('in %s, typed "%s" over the bounds 20 and 30', (country, typed, expected) => {
  AppModel.setCountry(country);
  const range = { min: 20, max: 30 };
  expect(withMax(withMin(range, typed, 100), typed, 100)).toEqual(expected);
});

test('any key empties an upper bound that says "Unlimited"', () =>
  expect(withMax({ min: 20, max: NO_LIMIT }, 'Unlimite')).toEqual({ min: 20 }));

test.each([
  [
    { min: 500, max: 200 },
    { min: 200, max: 500 },
  ],
  [
    { min: 0, max: 200 },
    { min: 0, max: 200 },
  ],
  [{ min: 500 }, { min: 500 }],
])('%j is applied as %j', (typed, applied) => {
  expect(inOrder(typed)).toEqual(applied);
});

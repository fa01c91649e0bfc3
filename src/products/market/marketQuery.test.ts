/*
 * Checks how a marketplace choice becomes the fields of a server query: what is left out, how
 * prices are converted by country, and which category counts.
 */
import { AppModel } from '@/app/AppModel';
import { NO_FILTER } from './filters';
import { type MarketChoice, marketQuery } from './marketQuery';

const nothing: MarketChoice = { sort: 0, ascending: false, category: [], filter: NO_FILTER, withSamples: false };

test('asks for no more than was chosen', () => {
  // toEqual ignores keys whose value is undefined, so this holds although the query names all its
  // fields.
  expect(marketQuery(nothing)).toEqual({ sort: 0, sortType: 2 });
});

// For TH the amount is sent times 100, so 30000 becomes 3000000, while ID sends it unchanged.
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

/*
 * Checks the values that conditionRows makes of a single condition, type by type, and that money
 * follows the country set in AppModel.
 */
import { AppModel } from '@/app/AppModel';
import { conditionRows } from './conditionRows';

/**
 * Encoded twice, as conditionRows reads it: each record is a JSON text, and so is the list of
 * them.
 */
const categories = JSON.stringify(['Fashion', 'Food'].map((name) => JSON.stringify({ name })));

test.each([
  ['a level', { type: 101, valueInt: 2 }, ['≥2']],
  ['categories', { type: 103, valueStr: categories }, ['Fashion、Food']],
  ['categories that cannot be read', { type: 103, valueStr: 'Fashion' }, []],
  ['sales', { type: 106, valueInt: 1_000_000 }, ['≥Rp1.000.000']],
  ['a length, and how many videos', { type: 202, valueInt: 61 }, ['≥1m1s', '3']],
  ['anything else in words', { type: 299, valueStr: 'Smile' }, ['Smile']],
  ['a condition of later versions', { type: 300, valueInt: 1 }, []],
])('%s', (_, condition, values) => {
  // The 3 is the work count, which only the case of type 202 shows, as its second value.
  expect(conditionRows([condition], 3).map(({ value }) => value)).toEqual(values);
});

// The country stays set afterwards, so the cases in rupiah have to run before this one.
test('sales are counted in hundredths of a baht', () => {
  AppModel.setCountry('TH');
  expect(conditionRows([{ type: 106, valueInt: 100_000 }], 1)).toMatchObject([{ value: '≥฿1,000' }]);
});

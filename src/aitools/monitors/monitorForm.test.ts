/*
 * Checks the way from a saved monitor to the form and back. formOf and bodyOf have to undo each
 * other, or a monitor that is merely opened and saved would get another rule.
 */
import { AppModel } from '@/app/AppModel';
import { NO_LIMIT } from '@/app/tools/noLimit';
import type { ProductMonitor } from '../records';
import { bodyOf, formOf, isSameRule, withDays } from './monitorForm';

const monitor = (changes: Partial<ProductMonitor> = {}): ProductMonitor => ({
  id: 7,
  typeName: 'Snacks',
  typeIds: '3,301',
  days: 5,
  calculateDays: 3,
  minSaleIncreasedQuantity: 300,
  saleMinPrice: 0,
  saleMaxPrice: 0,
  ...changes,
});

test('a new monitor begins with the least, and without a category', () => {
  // toEqual passes over undefined fields, so the missing category name and price needn't be
  // listed.
  expect(formOf()).toEqual({ path: [], days: 1, calculateDays: 1, hundreds: 1 });
});

test('a monitor that nobody has changed is saved as it was', () => {
  // These three are taken off because the body has none of them: of the path "3,301" it keeps only
  // the last id, as typeId.
  const { id: _, typeName, typeIds, ...rule } = monitor({ saleMinPrice: 1000, saleMaxPrice: 5000 });
  const form = formOf({ id: 7, typeName, typeIds, ...rule });
  expect(form).toMatchObject({
    categoryName: 'Snacks',
    hundreds: 3,
    path: [{ id: '3' }, { id: '301', name: 'Snacks' }],
  });
  expect(bodyOf(form)).toEqual({ ...rule, calculateType: 1, typeId: '301' });
});

test.each<[string, Partial<ProductMonitor>, boolean]>([
  ['as it was to be', {}, true],
  ['with numbers as texts', { days: '5' as unknown as number }, true],
  ['with other days', { days: 4 }, false],
  ['for another category', { typeIds: '3,302' }, false],
])('a monitor that the server has %s is the saved one or not', (_, changes, isSame) => {
  // Both sides are compared as bodies: days of '5' become 5 again in formOf, while the path
  // "3,302" gives typeId 302 against 301.
  expect(isSameRule(monitor(changes), bodyOf(formOf(monitor())))).toBe(isSame);
});

test('a monitor without a number of pieces begins with a hundred', () => {
  // 0 / 100 would be 0, which the form's lower bound lifts to 1.
  expect(formOf(monitor({ minSaleIncreasedQuantity: 0 })).hundreds).toBe(1);
});

describe.each([
  ['ID', 1],
  ['TH', 100],
] as const)('prices in %s', (country, unit) => {
  // The country has to be set before any price is converted: 10 as typed is saved as 10 in ID but
  // as 1000 in TH.
  beforeEach(() => AppModel.setCountry(country));

  test.each([
    [undefined, 0, 0],
    [{}, 0, 0],
    [{ min: 10 }, 10 * unit, NO_LIMIT],
    [{ max: 50 }, 0, 50 * unit],
    [{ min: 10, max: 10 }, 10 * unit, 10 * unit],
  ])('%j is saved, and typed again as it was', (price, saleMinPrice, saleMaxPrice) => {
    const body = bodyOf({ ...formOf(), price });
    expect(body).toMatchObject({ saleMinPrice, saleMaxPrice });
    // The saved body serves as the monitor for a second round, so NO_LIMIT has to become an open
    // upper end and then NO_LIMIT again.
    expect(bodyOf(formOf(monitor(body as object)))).toMatchObject({ saleMinPrice, saleMaxPrice });
  });
});

test.each([
  [5, 5, 4, 4],
  [5, 3, 4, 3],
  [3, 3, 4, 3],
])('of %i days %i count; of %i, %i', (days, calculateDays, fewer, left) => {
  expect(withDays({ days, calculateDays, hundreds: 1 }, fewer)).toMatchObject({ days: fewer, calculateDays: left });
});

/*
 * Checks the conversion between typed ranges and server amounts, and both wordings of a range,
 * once with a unit of 1 and once with 100.
 */
import { AppModel } from '@/app/AppModel';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { bandOf, bandText, choiceText, typedOf } from './priceRange';

const band = (minPrice: number, maxPrice: number) => ({ minPrice, maxPrice });

describe.each([
  ['ID', 1],
  ['TH', 100],
] as const)('in %s', (country, unit) => {
  beforeEach(() => AppModel.setCountry(country));

  test.each([
    [{ min: 500, max: 1000 }, band(500 * unit, 1000 * unit)],
    [{ min: 500 }, band(500 * unit, NO_LIMIT)],
    [{ max: 1000 }, band(0, 1000 * unit)],
    [{}, band(0, NO_LIMIT)],
    [{ min: 500, max: NO_LIMIT }, band(500 * unit, NO_LIMIT)],
  ])('%j is saved as %j, and typed again as it was', (typed, saved) => {
    expect(bandOf(typed)).toEqual(saved);
    // Compares the saved bands and not the typed ranges, which can differ: `{ min: 500 }` comes
    // back as `{ min: 500, max: NO_LIMIT }`.
    expect(bandOf(typedOf(saved))).toEqual(saved);
  });

  // In the last row the maximum of 0 alone means any price, despite the minimum of 5000.
  test.each([
    [band(50_000 * unit, 200_000 * unit), '50K - 200K', '50K - 200K'],
    [band(0, 50_000 * unit), '0 - 50K', 'Less than 50K'],
    [band(50_000 * unit, NO_LIMIT), '50K - Unlimited', 'More than 50K'],
    [band(5000, 0), 'Unlimited', 'Unlimited Price'],
  ])('%j reads "%s", or "%s" among the choices', (range, chosen, choice) => {
    expect([bandText(range), choiceText(range)]).toEqual([chosen, choice]);
  });
});

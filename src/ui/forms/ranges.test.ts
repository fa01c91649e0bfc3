/*
 * Checks how typed text becomes the bounds of a range, and how reversed bounds are put right
 * before they are applied.
 */
import { AppModel } from '@/app/AppModel';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { inOrder, withMax, withMin } from './ranges';

test.each([
  ['TH', '007', { min: 7, max: 7 }],
  ['TH', '10.5', { min: 10, max: 10 }],
  ['TH', '150', { min: 100, max: 100 }],
  ['TH', '', { min: 0 }],
  ['TH', '-3', { min: 20, max: 30 }],
  ['ID', '10.5', { min: 20, max: 30 }],
] as const)('in %s, typed "%s" over the bounds 20 and 30', (country, typed, expected) => {
  // How "10.5" is read depends on the country: 10 in TH, no whole number in ID, where both bounds
  // therefore stay.
  AppModel.setCountry(country);
  const range = { min: 20, max: 30 };
  // The same text goes into both bounds. Empty text counts as 0, which the lower bound keeps and
  // the upper one turns into a missing bound.
  expect(withMax(withMin(range, typed, 100), typed, 100)).toEqual(expected);
});

test('any key empties an upper bound that says "Unlimited"', () =>
  expect(withMax({ min: 20, max: NO_LIMIT }, 'Unlimite')).toEqual({ min: 20 }));

// A bound of 0 counts as not entered, so 500 and 0 don't change places.
test.each([
  [
    { min: 500, max: 200 },
    { min: 200, max: 500 },
  ],
  [
    { min: 0, max: 200 },
    { min: 0, max: 200 },
  ],
  [
    { min: 200, max: 200 },
    { min: 200, max: 200 },
  ],
  [
    { min: 500, max: 0 },
    { min: 500, max: 0 },
  ],
  [{ min: 500 }, { min: 500 }],
])('%j is applied as %j', (typed, applied) => {
  expect(inOrder(typed)).toEqual(applied);
});

/*
 * Checks the arithmetic behind both ways of picking days: the month grid with its presses, and the
 * wheels with their bounds. Days are plain texts throughout, so results are compared as such.
 */
import { chooseDay, type DayPart, monthsBetween, turnDay, valuesOf, weeksOf } from './days';

test('the weeks of a month begin on Sunday', () => {
  const weeks = weeksOf('2024-02-01'); // a Thursday, in a leap year
  expect(weeks).toHaveLength(5);
  expect(weeks[0]).toEqual([undefined, undefined, undefined, undefined, '2024-02-01', '2024-02-02', '2024-02-03']);
  // Place 4 of week 4 is 4 * 7 + 4 - 4 = 28 days after the first. The next place would be 1 March,
  // which is left out.
  expect(weeks[4]?.[4]).toBe('2024-02-29');
  expect(weeks[4]?.[5]).toBeUndefined();
});

// Counting starts at the first of November. From the 30th, only two full months would fit before 1
// February, and one month would be missing.
test('months follow one another over the turn of the year', () =>
  expect(monthsBetween('2025-11-30', '2026-02-01')).toEqual(['2025-11-01', '2025-12-01', '2026-01-01', '2026-02-01']));

// Pressing the beginning again isn't earlier than it, so it becomes the end too and gives a single
// day.
test.each([
  ['a new range', { start: '2026-01-01', end: '2026-01-09' }, { start: '2026-01-05' }],
  ['a later end', { start: '2026-01-02' }, { start: '2026-01-02', end: '2026-01-05' }],
  ['an earlier beginning', { start: '2026-01-08' }, { start: '2026-01-05', end: '2026-01-08' }],
  ['a single day', { start: '2026-01-05' }, { start: '2026-01-05', end: '2026-01-05' }],
])('a press chooses %s', (_, before, after) => expect(chooseDay(before, '2026-01-05')).toEqual(after));

const YEARS = ['2021-01-01', '2026-03-17'] as const;

// A bound only cuts a wheel short while the day shares its year, or for dates its month: May 2025
// has all months, February 2026 just 0 to 2.
test.each<[DayPart, string, number, number]>([
  ['year', '2024-05-09', 2021, 2026],
  ['month', '2025-05-09', 0, 11],
  ['month', '2026-02-09', 0, 2],
  ['date', '2024-02-09', 1, 29],
  ['date', '2026-03-09', 1, 17],
])('the wheel of a %s stands at %s between %i and %i', (part, day, first, last) => {
  const values = valuesOf(part, day, ...YEARS);
  expect([values[0], values.at(-1)]).toEqual([first, last]);
});

// A date that the new month lacks moves to its last day, and a day past the latest one becomes the
// latest.
test.each<[string, DayPart, number, string]>([
  ['2024-01-31', 'month', 1, '2024-02-29'],
  ['2024-02-29', 'year', 2023, '2023-02-28'],
  ['2025-12-24', 'year', 2026, '2026-03-17'],
  ['2026-03-17', 'date', 2, '2026-03-02'],
])('%s with another %s (%i) is %s', (day, part, value, expected) =>
  expect(turnDay(day, part, value, ...YEARS)).toBe(expected),
);

/*
 * Checks which values the wheels for date, month and year offer, and which day comes out when one
 * of them is turned.
 */
import { type DayPart, turnDay, valuesOf } from './days';

/**
 * The earliest and the latest day. Months count from 0, so March as the last one cuts the months
 * of 2026 off at 2.
 */
const YEARS = ['2021-01-01', '2026-03-17'] as const;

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

// The date shrinks to the length of the month first. Only then is the day held within the bounds:
// 2026-12-24 becomes 2026-03-17.
test.each<[string, DayPart, number, string]>([
  ['2024-01-31', 'month', 1, '2024-02-29'],
  ['2024-02-29', 'year', 2023, '2023-02-28'],
  ['2025-12-24', 'year', 2026, '2026-03-17'],
  ['2026-03-17', 'date', 2, '2026-03-02'],
])('%s with another %s (%i) is %s', (day, part, value, expected) =>
  expect(turnDay(day, part, value, ...YEARS)).toBe(expected),
);

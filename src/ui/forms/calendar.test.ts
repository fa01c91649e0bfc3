/*
 * Checks how a calendar lays out its months and weeks, and how presses on days become a range.
 */
import { chooseDay, monthsBetween, weeksOf } from './calendar';

test('the weeks of a month begin on Sunday', () => {
  const weeks = weeksOf('2024-02-01'); // a Thursday, in a leap year
  // Four empty places before Thursday and 29 days make 33, which takes five weeks.
  expect(weeks).toHaveLength(5);
  expect(weeks[0]).toEqual([undefined, undefined, undefined, undefined, '2024-02-01', '2024-02-02', '2024-02-03']);
  expect(weeks[4]?.slice(4)).toEqual(['2024-02-29', undefined, undefined]);
});

test('months follow one another over the turn of the year', () =>
  expect(monthsBetween('2025-11-30', '2026-02-01')).toEqual(['2025-11-01', '2025-12-01', '2026-01-01', '2026-02-01']));

// The pressed day is the same in each case, and only the range before it differs. A complete range
// is dropped, while an open one is completed.
test.each([
  ['a new range', { start: '2026-01-01', end: '2026-01-09' }, { start: '2026-01-05' }],
  ['a later end', { start: '2026-01-02' }, { start: '2026-01-02', end: '2026-01-05' }],
  ['an earlier beginning', { start: '2026-01-08' }, { start: '2026-01-05', end: '2026-01-08' }],
  ['a single day', { start: '2026-01-05' }, { start: '2026-01-05', end: '2026-01-05' }],
])('a press chooses %s', (_, before, after) => expect(chooseDay(before, '2026-01-05')).toEqual(after));

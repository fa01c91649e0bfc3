/*
 * Checks the wording of a comment's age against a clock that stands still, at the borders between
 * minutes, hours and dates.
 */
import { formatCommentTime } from './formatCommentTime';

/**
 * Months count from 0, so this is noon on 8 March. 11:58:30 is then 1.5 minutes ago, rounded to 2.
 */
const NOW = new Date(2026, 2, 8, 12).getTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-03-08 11:59:30', '1 minutes ago'],
  ['2026-03-08 11:59:00', '1 minutes ago'],
  ['2026-03-08 11:58:30', '2 minutes ago'],
  ['2026-03-08 11:00:29', '60 minutes ago'],
  ['2026-03-08 11:00:00', '1 hours ago'],
  ['2026-03-07 12:29:00', '24 hours ago'],
  ['2026-03-07 12:00:00', '03-07'],
  ['2026-03-08 18:00:00', '1 minutes ago'], // the phone's clock is late
  ['', ''],
  ['soon', ''],
])('a comment of %s was written "%s"', (time, shown) => {
  expect(formatCommentTime(time)).toBe(shown);
});

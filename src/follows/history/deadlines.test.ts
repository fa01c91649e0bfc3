/*
 * Checks both deadlines against a clock that stands still.
 */
import type { FollowingRecord } from '../records';
import { canReport, timeToAnswer } from './deadlines';

// Month 7 is August, as months count from 0. The 900 milliseconds show that only whole seconds
// count: at 12:00:00.900 a deadline of 12:00:00 has not passed yet.
beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 7, 5, 12, 0, 0, 900) }));
afterAll(() => jest.useRealTimers());

test.each([
  [1, '05/08/2025 12:00:00', true],
  [1, '05/08/2025 11:59:59', false],
  [1, '', false],
  [2, '06/08/2025 12:00:00', false],
])('a follower in state %s can be reported until "%s": %s', (status, checkTime, result) =>
  expect(canReport({ status, checkTime } as FollowingRecord)).toBe(result),
);

test.each([
  ['05/08/2025 13:20:00', '1h20min'],
  ['05/08/2025 11:00:00', ''],
  ['', ''],
])('until "%s" there is "%s" left', (refollowingTime, left) =>
  expect(timeToAnswer({ refollowingTime } as FollowingRecord)).toBe(left),
);

/*
 * Checks the share of taken places in percent: capped at 100, 100 where there are none, and 20
 * before anyone joins.
 */
import type { Task } from '../records';
import { takenPercent } from './takenPercent';

test.each([
  ['some', 45, 100, 45],
  ['all', 100, 100, 100],
  ['more than there are', 130, 100, 100],
  ['some, though there are none', 3, 0, 100],
  ['none yet', 0, 100, 20],
])('%s of the places are taken', (_, currentUserCount, maxUserCount, percent) => {
  expect(takenPercent({ currentUserCount, maxUserCount } as Task)).toBe(percent);
});

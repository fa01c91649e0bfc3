/*
 * Checks the taken share and the places left on the same counts.
 */
import { placesLeft } from '../placesLeft';
import type { Task } from '../records';
import { takenPercent } from './takenPercent';

// 3 of 0 places divides to Infinity, which the upper limit turns into 100. Nobody yet gives 20,
// though all 100 places are left.
test.each([
  ['some', 45, 100, 45, '55'],
  ['all', 100, 100, 100, '0'],
  ['more than there are', 130, 100, 100, '0'],
  ['some, though there are none', 3, 0, 100, '0'],
  ['none yet', 0, 100, 20, '100'],
])('%s of the places are taken', (_, currentUserCount, maxUserCount, percent, left) => {
  const task = { currentUserCount, maxUserCount } as Task;
  expect([takenPercent(task), placesLeft(task)]).toEqual([percent, left]);
});

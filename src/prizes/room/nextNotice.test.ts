/*
 * Checks which single notice a room gets, and how notices already seen let the next one through.
 * The rooms build on each other, from just started to settled.
 */
import type { ActivityRoom } from '../records';
import { nextNotice } from './nextNotice';

const level = { targetGmv: 1000, inviteUserCount: 2 };
const started = {
  status: 0,
  level,
  withdrawPct: 20,
  mountGoodsCount: 0,
  requiredGoodsCount: 3,
  totalGmvLowerUserCount: 0,
};
/**
 * At 50 percent the room is past BOOST, so even an invited user gets the showcase notice.
 */
const filled = { ...started, withdrawPct: 50, mountGoodsCount: 3 };
/**
 * 600 and 400 together reach the target of 1000, but only 400 is actual: done, not yet settled.
 */
const sold = { ...filled, estimatedGmv: 600, actualGmv: 400 };
const settled = { ...filled, status: 1, actualGmv: 1000, totalGmvLowerUserCount: 2 };

test.each([
  ['a start by the inviter', started, true, [], 'twentyAlert'],
  ['but only to who was invited', started, false, [], undefined],
  ['and only once', started, true, ['twentyAlert'], undefined],
  ['a full showcase', filled, true, [], 'firstTaskAlert'],
  ['then the sales', sold, true, ['firstTaskAlert'], 'secondTaskAlert'],
  ['settled sales before all others', settled, false, [], 'secondRealTaskAlert'],
  [
    'a group that has succeeded last',
    settled,
    false,
    ['secondRealTaskAlert', 'firstTaskAlert', 'secondTaskAlert'],
    'thirdTaskAlert',
  ],
  ['nothing in a room that is over', { ...settled, status: 2 }, true, [], undefined],
])('tells %s', (_name, room, isInvited, seen, notice) => {
  // Turns the list of names into the lookup that nextNotice expects.
  const shown = Object.fromEntries(seen.map((name) => [name, true]));
  expect(nextNotice(room as ActivityRoom, shown, isInvited)).toBe(notice);
});

/*
 * Checks which levels makeLadder locks, on a ladder of three levels with prizes of 100, 200 and
 * 300. Each row gives the repeatable levels, the user's rooms by status and the locks expected,
 * all by position.
 */
import type { ActivityLevel, ActivityRoom } from '../records';
import { makeLadder } from './ladder';

const levels = (...repeatable: number[]) =>
  [100, 200, 300].map((award, index) => ({ award, isAllowRepeatCreate: repeatable.includes(index) }) as ActivityLevel);

/** The rooms of the three levels, by their status. */
const rooms = (...statuses: (number | undefined)[]) =>
  statuses.map((status, index) =>
    status === undefined ? undefined : ({ status, award: 100 * (index + 1) } as ActivityRoom),
  );

const _ = undefined;
const [now, good] = ['for now', 'for good'] as const;

// In the sixth row the highest room has a prize of 200. The level of 100 is passed and can't be
// repeated, hence 'for good'; the second has a room; the third waits, as status 0 isn't done.
test.each([
  ['the first level is open to everybody', levels(), rooms(_, _, _), [_, now, now]],
  ['a running room opens nothing', levels(), rooms(0, _, _), [_, now, now]],
  ['a done one opens the next level', levels(), rooms(1, _, _), [_, _, now]],
  ['and so does a prize', levels(), rooms(2, _, _), [_, _, now]],
  ['a lost room opens nothing', levels(), rooms(2, 3, _), [_, _, now]],
  ['what was left out stays closed', levels(), rooms(_, 0, _), [good, _, now]],
  ['also above a level that was won', levels(), rooms(2, _, 0), [_, good, _]],
  ['unless it can be repeated', levels(0), rooms(_, 0, _), [_, _, now]],
])('%s', (_name, levels, rooms, locks) => {
  expect(makeLadder(levels, rooms).map(({ locked }) => locked)).toEqual(locks);
});

test('there may be no level at all', () => expect(makeLadder([], [])).toEqual([]));

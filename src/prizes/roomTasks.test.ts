/*
 * Checks how a room's figures turn into shares, open tasks, settled sales and the consolation. The
 * rooms are built from one base with nothing done, and each row changes only the fields it is
 * about.
 */
import { consolationOf } from './consolationOf';
import { type ActivityRoom, RoomStatus } from './records';
import { isSettled, mayGiveUpGroup, openTasks, shareOf } from './roomTasks';

// Two thirds gives 0.66 and not 0.67, yet 9995 of 10000 counts as full. In binary, 0.29 times 100
// falls just short of 29, so plain cutting would give 0.28. A zero target or a value that is no
// number gives 0.
test.each([
  [1, 3, 0.33],
  [2, 3, 0.66],
  [29, 100, 0.29],
  [9995, 10000, 1],
  [8, 7, 1],
  ['7', '7', 1],
  [5, 0, 0],
  ['text', 10, 0],
  [undefined, 10, 0],
])('%s of %s is %s', (value, target, share) => expect(shareOf(value, target)).toBe(share));

const level = { targetGmv: 1000, inviteUserCount: 2, award: '100005', comfortAwardPct: 10 };
/**
 * The fields come last, so a row can also take the level away.
 */
const room = (fields: object) =>
  ({ level, mountGoodsCount: 0, requiredGoodsCount: 3, totalGmvLowerUserCount: 0, ...fields }) as ActivityRoom;

test.each([
  ['everything', room({}), ['showcase', 'sales', 'group'], false],
  ['not the showcase', room({ mountGoodsCount: 3 }), ['sales', 'group'], false],
  ['not the sales', room({ estimatedGmv: '400', actualGmv: '600' }), ['showcase', 'group'], false],
  ['no settled sales', room({ actualGmv: 1000 }), ['showcase', 'group'], true],
  ['not the group', room({ totalGmvLowerUserCount: 2 }), ['showcase', 'sales'], false],
  [
    'what has no known target',
    room({ level: { targetGmv: null }, actualGmv: 9 }),
    ['showcase', 'sales', 'group'],
    false,
  ],
  ['all without a level', room({ level: undefined, actualGmv: 9 }), ['showcase', 'sales', 'group'], false],
])('%s is still to be done', (_name, room, open, settled) => {
  expect(openTasks(room)).toEqual(open);
  expect(isSettled(room)).toBe(settled);
});

// The base here is a running room with a full showcase; rows override either.
test.each([
  ['once the sales are settled', { actualGmv: 1000 }, true],
  ['not before', { estimatedGmv: 1000 }, false],
  ['not without the showcase', { actualGmv: 1000, mountGoodsCount: 2 }, false],
  ['not when it has succeeded', { actualGmv: 1000, totalGmvLowerUserCount: 2 }, false],
  ['not in a lost room', { actualGmv: 1000, status: RoomStatus.lost }, false],
])('the group can be given up %s', (_name, fields, may) =>
  expect(mayGiveUpGroup(room({ status: RoomStatus.running, mountGoodsCount: 3, ...fields }))).toBe(may),
);

test('who gives up the group gets a part for each member who has succeeded, and one more, in whole units', () => {
  // 10 percent of 100005 is 10000.5, and three parts make 30001.5, cut to 30001. Cutting each part
  // first would give 30000.
  expect(consolationOf(room({ totalGmvLowerUserCount: 2 }))).toBe(30001);
  // An unknown count is taken as 0, which leaves the one extra part.
  expect(consolationOf(room({ totalGmvLowerUserCount: undefined }))).toBe(10000);
  expect(consolationOf(room({ level: { ...level, award: 100_000, comfortAwardPct: 8.2 } }))).toBe(8200);
  expect(consolationOf(room({ level: undefined }))).toBe(0);
});

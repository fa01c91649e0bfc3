/*
 * Checks which obstacle obstacleTo names, and which one wins when several apply. Each row changes
 * only what it needs in a room that could be joined.
 */
import type { ActivityRoom } from '../records';
import { obstacleTo } from './obstacles';

/**
 * By default a running room with a prize of 200 and one of four places taken, so nothing stands
 * against it.
 */
const room = (changes: Partial<ActivityRoom> = {}) =>
  ({ award: 200, status: 0, roomUserCount: 1, maxRoomUserCount: 4, ...changes }) as ActivityRoom;

const repeatable = { isAllowRepeatCreate: true } as ActivityRoom['level'];
/**
 * The prize is text here and a number in the other rooms, so sumOf has to read both.
 */
const higher = room({ award: '300' });

test.each([
  ['nothing', room(), {}, undefined],
  ['a lower prize that was won', room(), { highest: room({ award: 100 }) }, undefined],
  ['the same prize', room(), { highest: room() }, undefined],
  ['a higher one', room(), { highest: higher, isPlaying: true }, 'inHigherActive'],
  ['a higher one, where levels are repeated', room({ level: repeatable }), { highest: higher }, undefined],
  ['a running room', room({ status: 3 }), { isPlaying: true }, 'inActive'],
  ['tasks that are done', room({ status: 1 }), {}, 'isWithdraw'],
  ['a prize that was paid', room({ status: 2 }), {}, 'isWithdraw'],
  ['time that is over, and then a full group', room({ status: 3, roomUserCount: 4 }), {}, 'isEnd'],
  ['a full group', room({ roomUserCount: 4 }), {}, 'isFull'],
])('against an invitation stands %s', (_, invitation, own, obstacle) => {
  expect(obstacleTo(invitation, own)).toBe(obstacle);
});

/*
 * Checks when a room may be played again, by loading it through `rememberRoom` while both requests
 * of `PrizeApi` are answered by mocks.
 */
import { UserModel } from '@/app/session/UserModel';
import { PrizeApi } from './PrizeApi';
import { type ActivityRoom, OPEN_LEVEL, RoomStatus } from './records';
import { rememberRoom } from './rememberRoom';

const { lost, won } = RoomStatus;
const open = { status: OPEN_LEVEL };

// Each row ends with the highest award among the user's rooms and the expected answer. The room's
// own award is 100, so 200 means that the user has gone further.
test.each([
  ['a lost one', lost, open, 100, true],
  ['but not after a higher one', lost, open, 200, false],
  ['nor one that was won', won, open, 100, false],
  ['unless its level can be repeated', won, { ...open, isAllowRepeatCreate: true }, 200, true],
  ['and is still open', lost, { status: 0, isAllowRepeatCreate: true }, 100, false],
])('which rooms can be played again: %s', async (_name, status, level, highest, may) => {
  await UserModel.saveUserInfo({ userId: 1 });
  // The row's level is spread last, so that it can override the flag.
  const room = { id: 1, award: 100, status, level: { isAllowRepeatCreate: false, ...level } } as ActivityRoom;
  jest.spyOn(PrizeApi, 'getRoom').mockResolvedValue(room);
  jest.spyOn(PrizeApi, 'listRooms').mockResolvedValue({ list: [{ ...room, award: highest }] });
  const remembered = rememberRoom(1);
  await remembered.load();
  expect(remembered.data?.mayPlayAgain).toBe(may);
});

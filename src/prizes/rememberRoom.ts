import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { Remembered } from '@/app/requests/Remembered';
import { getDiffMills } from '@/app/tools/dates';
import { sumOf } from '@/app/tools/money';
import { asNumber } from '@/app/tools/untrusted';
import { findRoom } from './findRoom';
import { PrizeApi } from './PrizeApi';
import { type ActivityRoom, OPEN_LEVEL, RoomStatus } from './records';

export type RoomData = {
  room: ActivityRoom;
  /** By the phone's clock, which may differ from the server's, and goes on while the phone sleeps. Missing if nobody knows. */
  endsAt?: number;
  /** Whether the level can be played again, now that the room is over. */
  mayPlayAgain: boolean;
};

/** A room as its own page and those of its tasks show it: each begins with what the others have heard last. */
export const rememberRoom = (roomId: number) => new Remembered('user', `room_${roomId}`, () => loadRoom(roomId));

async function loadRoom(roomId: number): Promise<RoomData> {
  const room = await PrizeApi.getRoom({ roomId });
  if (!room) throw new RequestFailure(EMPTY_ANSWER, 'The room is not available');
  const endsAt = asNumber(Date.now() + getDiffMills(room.currentTime, room.expireTime));
  return { room, endsAt, mayPlayAgain: await mayPlayAgain(room) };
}

/** What was lost can be tried again until the user has gone further. */
async function mayPlayAgain({ level, status, award }: ActivityRoom) {
  if (level?.status !== OPEN_LEVEL) return false;
  if (level.isAllowRepeatCreate || status !== RoomStatus.lost) return level.isAllowRepeatCreate;
  const highest = await findRoom({ sort: 2 }).catch(() => undefined);
  return sumOf(highest?.award) <= sumOf(award);
}

import { sumOf } from '@/app/tools/money';
import { type ActivityRoom, type RecommendedRoom, RoomStatus } from '../records';
import { isFull } from '../roomTasks';

/** What stands against joining somebody's room, by the names of the texts that say it. */
export type Obstacle =
  'expiredDesc' | 'inHigherActive' | 'inActive' | 'isWithdraw' | 'isEnd' | 'isFull' | 'hasInvitee' | 'inTeam';

export function reasonOfEnd({ status }: ActivityRoom | RecommendedRoom) {
  if (status === RoomStatus.lost) return 'isEnd';
  if (status === RoomStatus.done || status === RoomStatus.won) return 'isWithdraw';
}

/** The user's own room with the highest prize, and the one that they are playing in. */
type OwnRooms = { highest?: ActivityRoom; running?: ActivityRoom };

/** Why an invitation can't be followed, as far as the phone can tell. */
export function obstacleTo(room: ActivityRoom, { highest, running }: OwnRooms): Obstacle | undefined {
  const isPassed = sumOf(highest?.award) > sumOf(room.award);
  if (isPassed && !room.level?.isAllowRepeatCreate) return 'inHigherActive';
  if (running) return 'inActive';
  return reasonOfEnd(room) ?? (isFull(room) ? 'isFull' : undefined);
}

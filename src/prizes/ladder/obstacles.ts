import { I18n } from '@/app/I18n';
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

/** The user's own room with the highest prize, and whether one of theirs is running. */
type OwnRooms = { highest?: ActivityRoom; isPlaying?: boolean };

/** Why an invitation can't be followed, as far as the phone can tell. */
export function obstacleTo(room: ActivityRoom, { highest, isPlaying }: OwnRooms): Obstacle | undefined {
  const isPassed = sumOf(highest?.award) > sumOf(room.award);
  if (isPassed && !room.level?.isAllowRepeatCreate) return 'inHigherActive';
  if (isPlaying) return 'inActive';
  return reasonOfEnd(room) ?? (isFull(room) ? 'isFull' : undefined);
}

/** `inviter` is the one who has invited the user before. */
export const obstacleText = (obstacle: Obstacle, inviter = I18n.t('active.inviteHall.someone')) =>
  I18n.t(`active.inviteHall.${obstacle}`, { name: inviter });

import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import { findRoom } from '../findRoom';
import { type ActivityRoom, RoomStatus } from '../records';
import { findInviter } from './findInviter';
import { isStillOpen } from './isStillOpen';
import { type Obstacle, obstacleTo } from './obstacles';

/** What comes of an invitation that isn't followed into a new room. */
export type Outcome = {
  /** The room to go to instead. */
  roomId?: number;
  obstacle?: Obstacle;
  /** Who has invited the user before. */
  inviter?: string;
  text?: TextKey;
};

const IS_OWN = 100402;
const HAS_INVITER = 100400;
const HAS_JOINED = 100406;

const refusals: Record<number, Obstacle> = {
  100401: 'expiredDesc',
  100403: 'expiredDesc',
  100404: 'isEnd',
  100405: 'isEnd',
  100407: 'isEnd',
  100408: 'isEnd',
  100409: 'isFull',
  109903: 'inActive',
};

/** What stands against an invitation, if anything does. Fails when that can't be found out. */
export async function outcomeBefore(room: ActivityRoom): Promise<Outcome | undefined> {
  if (room.userId === UserModel.userInfo.userId) return { roomId: room.id };
  const [own, highest, newest, isOpen] = await Promise.all([
    findOwn(room),
    findRoom({ sort: 2 }),
    findRoom({ sort: 1 }),
    isStillOpen(room.level ?? room),
  ]);
  if (own) return own;
  if (!isOpen) return { text: 'active.unavailable' };
  const obstacle = obstacleTo(room, { highest, isPlaying: newest?.status === RoomStatus.running });
  return obstacle && { obstacle };
}

/** What the server's refusal means for the user. */
export async function outcomeOf(code: number, room: ActivityRoom): Promise<Outcome> {
  if (code === IS_OWN) return { roomId: room.id };
  if (code === HAS_JOINED) return (await findOwn(room).catch(() => undefined)) ?? { obstacle: 'inTeam' };
  if (code === HAS_INVITER) {
    const inviter = await findInviter().catch(() => undefined);
    return { obstacle: 'hasInvitee', inviter: inviter?.upperTiktokUserName };
  }
  return refusals[code] ? { obstacle: refusals[code] } : { text: 'active.inviteHall.joinFailed' };
}

/** The user's room of the same level. */
async function findOwn({ levelId }: ActivityRoom): Promise<Outcome | undefined> {
  const room = await findRoom({ levelId, sort: 1 });
  return room && { roomId: room.id, text: 'active.inviteHall.isJoined' };
}

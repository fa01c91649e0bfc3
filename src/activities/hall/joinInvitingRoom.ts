import { NO_ANSWER, type RequestFailure } from '@/app/http/RequestFailure';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import { ActivityApi } from '../ActivityApi';
import { findRoom } from '../findRoom';
import type { ActivityRoom } from '../records';
import { findInviter } from './findInviter';
import { isStillOpen } from './isStillOpen';
import { type Obstacle, obstacleTo } from './obstacles';

/** What came of an invitation. */
export type Outcome = {
  /** The room to go to, and whether it has just been opened. */
  roomId?: number;
  isNew?: boolean;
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

/** Opens a room for the user by somebody's invitation. Fails when it can't be found out whether that is possible. */
export async function joinInvitingRoom(token: string, room: ActivityRoom, running?: ActivityRoom): Promise<Outcome> {
  if (room.userId === UserModel.userInfo.userId) return { roomId: room.id };
  const [own, highest, isOpen] = await Promise.all([
    findOwn(room),
    findRoom({ sort: 2 }),
    isStillOpen(room.level ?? room),
  ]);
  if (own) return own;
  if (!isOpen) return { text: 'active.unavailable' };
  const obstacle = obstacleTo(room, { highest, running });
  if (obstacle) return { obstacle };
  try {
    const { id } = await ActivityApi.acceptInvitation({ token });
    return { roomId: id, isNew: true };
  } catch (failure) {
    return outcomeOf((failure as RequestFailure).code, room);
  }
}

/** The user's room of the same level. */
async function findOwn({ levelId }: ActivityRoom): Promise<Outcome | undefined> {
  const room = await findRoom({ levelId, sort: 1 });
  return room && { roomId: room.id, text: 'active.inviteHall.isJoined' };
}

/** What a refusal means for the user. */
async function outcomeOf(code: number, room: ActivityRoom): Promise<Outcome> {
  if (code === IS_OWN) return { roomId: room.id };
  if (code === HAS_JOINED) return (await findOwn(room)) ?? { obstacle: 'inTeam' };
  if (code === HAS_INVITER) return { obstacle: 'hasInvitee', inviter: (await findInviter())?.upperTiktokUserName };
  if (code === NO_ANSWER) return { text: 'error.mayHaveArrived' };
  return refusals[code] ? { obstacle: refusals[code] } : { text: 'active.inviteHall.joinFailed' };
}

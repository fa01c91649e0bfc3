import { sumOf } from '@/app/tools/money';
import { type ActivityLevel, type ActivityRoom, RoomStatus } from '../records';

/** A level as the ladder shows it. */
export type LadderEntry = {
  level: ActivityLevel;
  /** The user's newest room of it. */
  room?: ActivityRoom;
  /**
   * Why it can't be played: the level before it isn't done yet, or the user has gone past it and it can't be played any
   * more.
   */
  locked?: 'for now' | 'for good';
};

/** `rooms` has a place for every level. */
export function makeLadder(levels: ActivityLevel[], rooms: (ActivityRoom | undefined)[]): LadderEntry[] {
  const highest = rooms.filter(Boolean).at(-1);
  return levels.map((level, index) => {
    const room = rooms[index];
    const isPassed = sumOf(level.award) < sumOf(highest?.award);
    if (room || (isPassed && level.isAllowRepeatCreate)) return { level, room };
    if (isPassed) return { level, locked: 'for good' };
    return index === 0 || isDone(rooms[index - 1]) ? { level } : { level, locked: 'for now' };
  });
}

const isDone = (room?: ActivityRoom) => room?.status === RoomStatus.done || room?.status === RoomStatus.won;

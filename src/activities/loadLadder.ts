import { asList } from '@/app/navigation/params';
import { ActivityApi, type RoomQuery } from './ActivityApi';
import { makeLadder } from './ladder';
import { type ActivityRoom, OPEN_LEVEL } from './records';

/** The open levels, each with the user's room. Fails as a whole: half a ladder would lock what is open. */
export async function loadLadder() {
  const answer = await ActivityApi.getLevels();
  const levels = asList(answer?.list).filter(({ status }) => status === OPEN_LEVEL);
  const rooms = await Promise.all(levels.map(({ id }) => findRoom({ levelId: id, sort: 1 })));
  return makeLadder(levels, rooms);
}

/** The first of the user's rooms, if there is any. */
export async function findRoom(query: RoomQuery): Promise<ActivityRoom | undefined> {
  const answer = await ActivityApi.getRooms(query);
  if (!answer) throw new Error('An answer was expected');
  return asList(answer.list)[0];
}

import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { asList } from '@/app/tools/untrusted';
import { PrizeApi, type RoomQuery } from './PrizeApi';
import type { ActivityRoom } from './records';

/** The first of the user's rooms, if there is any. */
export async function findRoom(query: RoomQuery): Promise<ActivityRoom | undefined> {
  const answer = await PrizeApi.listRooms(query);
  if (!answer) throw new RequestFailure(EMPTY_ANSWER, 'An answer was expected');
  return asList(answer.list)[0];
}

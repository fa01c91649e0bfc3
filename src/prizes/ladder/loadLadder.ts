import { asList } from '@/app/tools/untrusted';
import { findRoom } from '../findRoom';
import { PrizeApi } from '../PrizeApi';
import { OPEN_LEVEL } from '../records';
import { makeLadder } from './ladder';

/** The open levels, each with the user's room. Fails as a whole: half a ladder would lock what is open. */
export async function loadLadder() {
  const answer = await PrizeApi.listLevels();
  const levels = asList(answer?.list).filter(({ status }) => status === OPEN_LEVEL);
  const rooms = await Promise.all(levels.map(({ id }) => findRoom({ levelId: id, sort: 1 })));
  return makeLadder(levels, rooms);
}

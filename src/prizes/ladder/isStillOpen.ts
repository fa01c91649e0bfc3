import { sumOf } from '@/app/tools/money';
import { asList } from '@/app/tools/untrusted';
import { PrizeApi } from '../PrizeApi';
import { type ActivityLevel, OPEN_LEVEL } from '../records';

/** Whether a level can still be played: a page may have been open for long. Its prize tells which one it is. */
export async function isStillOpen({ award }: Pick<ActivityLevel, 'award'>) {
  const answer = await PrizeApi.listLevels();
  return asList(answer?.list).find((level) => sumOf(level.award) === sumOf(award))?.status === OPEN_LEVEL;
}

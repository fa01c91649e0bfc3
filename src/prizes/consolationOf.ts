import { floorTo } from '@/app/tools/counts';
import { sumOf } from '@/app/tools/money';
import type { ActivityRoom } from './records';

/** What the user gets who gives up a room's group: a part of the prize, and one more for each member who has succeeded. */
export function consolationOf({ level, totalGmvLowerUserCount }: ActivityRoom) {
  if (!level) return 0;
  const parts = sumOf(totalGmvLowerUserCount) + 1;
  return floorTo((parts * sumOf(level.comfortAwardPct) * sumOf(level.award)) / 100, 0);
}

import { sumOf } from '@/app/tools/money';
import type { Task } from '../records';

/** How much of a campaign's places is taken, in percent. One that nobody has joined looks begun, too. */
export function takenPercent({ currentUserCount, maxUserCount }: Task) {
  const taken = sumOf(currentUserCount);
  return taken > 0 ? Math.min(100, Math.round((100 * taken) / sumOf(maxUserCount))) : 20;
}

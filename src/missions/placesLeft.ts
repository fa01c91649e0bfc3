import { sumOf } from '@/app/tools/money';
import type { Task } from './records';

/** How many creators can still join a campaign. Missing counts are 0. */
export const placesLeft = ({ maxUserCount, currentUserCount }: Task) =>
  Math.max(0, sumOf(maxUserCount) - sumOf(currentUserCount));

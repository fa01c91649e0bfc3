import { sumOf } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import type { Task } from './records';

/** How many creators can still join a campaign. */
export const placesLeft = ({ maxUserCount, currentUserCount }: Task) =>
  ifKnown(maxUserCount, (most) => String(Math.max(0, sumOf(most) - sumOf(currentUserCount))));

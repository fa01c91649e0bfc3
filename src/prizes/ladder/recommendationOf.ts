import type { RecommendedRoom } from '../records';
import { revenueOf, shareOf } from '../roomTasks';

/** How much speaks for joining a room, from 0 to 1: what its owner has sold, or that there is all the time left. */
export const recommendationOf = (room: RecommendedRoom) =>
  room.isInitRoom ? 0.8 : 0.2 + 0.8 * shareOf(revenueOf(room), room.targetGmv);

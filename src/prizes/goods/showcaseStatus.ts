import type { RoomGoods } from '../records';

/** Where a product is on its way into the showcase. Without one of these it isn't under way. */
export const ShowcaseStatus = { added: 1, inCheck: 2 } as const;

/** Of a required product. `isReported`: the server knows by now that the user has gone to add it. */
export function showcaseStatus({ isMount, mountCrawlerStatus }: RoomGoods, isReported: boolean) {
  if (isMount) return ShowcaseStatus.added;
  return isReported || mountCrawlerStatus === 1 ? ShowcaseStatus.inCheck : undefined;
}

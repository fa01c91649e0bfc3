import type { MarketEntry } from './market';

/** How a week's sales are spread over seven days: products have their great day. */
const PARTS = [1, 1, 2, 6, 3, 2, 1];

/** What a product sold so many days ago. Seven days in a row make up the sales of its week. */
export const soldOn = ({ id, saleIncreasedQuantity }: MarketEntry['goods'], daysAgo: number) =>
  Math.round((saleIncreasedQuantity * Number(PARTS[(id + daysAgo) % 7])) / 16);

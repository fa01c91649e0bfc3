import type { GoodsInfo } from '@/products/records';

/** A product on which Marbels and their Tollan Pros earn a commission of their own. */
export type ExclusiveProduct = GoodsInfo & {
  /** In percent of the price, with any number of decimals. */
  brokerageRatePct?: number;
};

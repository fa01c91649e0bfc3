/*
 * Narrows and orders market entries for a product query. `filtered` keeps the entries that pass
 * every condition given, and `sorted` picks a sort key by its numeric code and leaves the ordering
 * to `inOrder`.
 */
import type { GoodsQuery } from '@/products/ProductApi';
import { inOrder } from './inOrder';
import type { MarketEntry } from './market';

/** What products are sorted by, in the order of the codes that the application sends. */
const SORTS: ((entry: MarketEntry) => number)[] = [
  () => 0,
  ({ goods }) => Number(goods.saleIncreasedQuantity),
  ({ goods }) => Number(goods.saleQuantity),
  ({ goods }) => Number(goods.saleMinPrice),
  ({ goods }) => Number(goods.creatorBrokerage),
  ({ createTime }) => createTime,
];

/** Highest first, unless the second code says otherwise. */
export const sorted = (entries: MarketEntry[], sort = 0, sortType = 2) => inOrder(entries, SORTS[sort], sortType);

type Filter = Partial<Omit<GoodsQuery, 'page' | 'limit' | 'sort' | 'sortType'>> & { productName?: string };

export function filtered(entries: MarketEntry[], filter: Filter) {
  // Every word must occur in the name, in whatever order. An empty search splits into one empty
  // word, which each name contains, so it excludes nothing.
  const words = (filter.productName ?? '').toLowerCase().split(/\s+/);
  // Both bounds are inclusive. A value that is not a number fails both comparisons, so it drops
  // out even without limits.
  const isWithin = (value: unknown, min = 0, max = Number.POSITIVE_INFINITY) =>
    Number(value) >= min && Number(value) <= max;

  return entries.filter(
    ({ goods, product, typeIds }) =>
      (!filter.typeId || typeIds.includes(filter.typeId)) &&
      words.every((word) => goods.productName.toLowerCase().includes(word)) &&
      isWithin(goods.saleMinPrice, filter.minPrice, filter.maxPrice) &&
      isWithin(goods.creatorRatePct, filter.minRatePct, filter.maxRatePct) &&
      isWithin(goods.saleQuantity, filter.minSaleQuantity, filter.maxSaleQuantity) &&
      product.stock >= (filter.minSampleStock ?? 0),
  );
}

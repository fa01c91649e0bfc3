import { toServerAmount } from '@/app/tools/money';
import type { Range } from '@/ui/forms/ranges';
import type { GoodsQuery } from '../ProductApi';
import type { GoodsType } from '../records';
import type { ProductFilter } from './filters';

/** The orders by the codes that the server knows. */
export const Sort = { byServer: 0, newSales: 1, allSales: 2, price: 3, commission: 4, newest: 5 };

/** What the user has chosen in the marketplace. */
export type MarketChoice = {
  sort: number;
  ascending: boolean;
  /** The category, from the top of the tree down. Empty for all products. */
  category: GoodsType[];
  filter: ProductFilter;
  /** Whether only products with free samples are shown. */
  withSamples: boolean;
};

export function marketQuery({ sort, ascending, category, filter, withSamples }: MarketChoice) {
  const [minPrice, maxPrice] = boundsOf(filter.price).map(toServerAmount);
  const [minRatePct, maxRatePct] = boundsOf(filter.rate);
  const [minSaleQuantity, maxSaleQuantity] = boundsOf(filter.sales);
  return {
    sort,
    sortType: ascending ? 1 : 2,
    minPrice,
    maxPrice,
    minRatePct,
    maxRatePct,
    minSaleQuantity,
    maxSaleQuantity,
    typeId: category.at(-1)?.id,
    minSampleStock: withSamples ? 1 : undefined,
  } satisfies Partial<GoodsQuery>;
}

/** A range counts once it has both bounds. */
const boundsOf = ({ min, max }: Range) => (min === undefined || max === undefined ? [] : [min, max]);

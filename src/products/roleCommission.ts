import { floorDot } from '@/app/tools/counts';
import { sumOf } from '@/app/tools/money';
import type { GoodsInfo } from './records';

/** An exclusive commission: its rate in percent, cut to two decimals, and what it makes of the lowest price. */
export function roleCommission({ saleMinPrice }: Pick<GoodsInfo, 'saleMinPrice'>, brokerageRatePct?: number) {
  const rate = Number(floorDot(brokerageRatePct, 2));
  // Whole hundredths of a percent: as a fraction, a rate such as 12.34 isn't exact.
  return { rate, amount: Math.floor((Math.round(rate * 100) * sumOf(saleMinPrice)) / 10000) };
}

import { type MoneyAmount, priceBase, sumOf } from '@/app/tools/money';

/** A price in points: one point buys as much as a rupiah, or as a baht. */
export const pointsOf = (price?: MoneyAmount) => sumOf(price) / priceBase();

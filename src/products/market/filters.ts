import { shortNumber } from '@/app/tools/counts';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { type Range, type Scale, scaleOf } from '@/ui/forms/ranges';

/** Prices in the main unit of the money, commission rates in percent, sales in pieces. */
export type ProductFilter = Record<'price' | 'rate' | 'sales', Range>;

export const NO_FILTER: ProductFilter = { price: {}, rate: {}, sales: {} };

export const SCALES: Record<keyof ProductFilter, Scale> = {
  price: scaleOf([0, 30_000, 60_000, 100_000, 200_000, NO_LIMIT], shortNumber, ' - '),
  rate: scaleOf([0, 3, 5, 10, 15, 100], (percent) => `${percent}%`),
  sales: scaleOf([0, 50, 100, 500, 1000, NO_LIMIT], String),
};

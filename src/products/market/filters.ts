import { I18n } from '@/app/I18n';
import { formatFansNum } from '@/app/tools/counts';
import { NO_LIMIT } from '@/app/tools/noLimit';

/** A missing bound hasn't been entered. */
export type Range = { min?: number; max?: number };

/** Prices in the main unit of the money, commission rates in percent, sales in pieces. */
export type ProductFilter = Record<'price' | 'rate' | 'sales', Range>;

export const NO_FILTER: ProductFilter = { price: {}, rate: {}, sales: {} };

type Scale = {
  /** The ranges on offer. */
  presets: Required<Range>[];
  /** The upper bound that stands for none. */
  limit: number;
  /** Stands between the bounds of a preset. */
  dash: string;
  write: (bound: number) => string;
};

export const SCALES: Record<keyof ProductFilter, Scale> = {
  price: {
    presets: rangesOf(0, 30_000, 60_000, 100_000, 200_000, NO_LIMIT),
    limit: NO_LIMIT,
    dash: ' - ',
    write: formatFansNum,
  },
  rate: { presets: rangesOf(0, 3, 5, 10, 15, 100), limit: 100, dash: '-', write: (percent) => `${percent}%` },
  sales: { presets: rangesOf(0, 50, 100, 500, 1000, NO_LIMIT), limit: NO_LIMIT, dash: '-', write: String },
};

/** From each bound to the next. */
function rangesOf(first: number, ...others: number[]) {
  return others.map((max, index) => ({ min: others[index - 1] ?? first, max }));
}

export function rangeText({ limit, dash, write }: Scale, { min, max }: Required<Range>) {
  if (min === 0) return `${I18n.t('aitools.down')} ${write(max)}`;
  if (max === limit) return `${I18n.t('aitools.up')} ${write(min)}`;
  return write(min) + dash + write(max);
}

export const isSame = (a: Range, b: Range) => a.min === b.min && a.max === b.max;

/** The same range with the lower bound as it was typed. What is no whole number changes nothing. */
export const withMin = (range: Range, typed: string, limit: number): Range => ({
  ...range,
  min: wholeNumber(typed, limit) ?? range.min,
});

/** The same for the upper bound, which can be taken away. */
export const withMax = (range: Range, typed: string, limit: number): Range => ({
  ...range,
  max: wholeNumber(typed, limit) || undefined,
});

function wholeNumber(typed: string, limit: number) {
  const number = Number(typed);
  return Number.isInteger(number) && number >= 0 ? Math.min(number, limit) : undefined;
}

/** Bounds that were typed the wrong way round change places. */
export const inOrder = ({ min, max }: Range): Range =>
  min && max && max < min ? { min: max, max: min } : { min, max };

export const isActive = (filter: ProductFilter) => Object.values(filter).some(({ min, max }) => min || max);

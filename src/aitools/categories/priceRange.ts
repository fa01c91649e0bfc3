import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { type MoneyAmount, priceBase, sumOf, toServerAmount } from '@/app/tools/money';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { type Range, rangeText } from '@/ui/forms/ranges';
import type { PriceBand } from '../records';

/** Any price. */
export const ANY_PRICE: PriceBand = { minPrice: 0, maxPrice: 0 };

const isAnyPrice = ({ maxPrice }: PriceBand) => sumOf(maxPrice) === 0;

export const isSameBand = (a: PriceBand, b: PriceBand) =>
  (isAnyPrice(a) && isAnyPrice(b)) ||
  (sumOf(a.minPrice) === sumOf(b.minPrice) && sumOf(a.maxPrice) === sumOf(b.maxPrice));

/** A range as it is typed, in the main unit of the money. `NO_LIMIT` is a mark, and never converted. */
export const typedOf = ({ minPrice, maxPrice }: PriceBand): Range => ({
  min: sumOf(minPrice) / priceBase() || undefined,
  max: sumOf(maxPrice) === NO_LIMIT ? NO_LIMIT : sumOf(maxPrice) / priceBase() || undefined,
});

/** What was typed, as the server counts it. Without an upper price there is no upper limit. */
export const bandOf = ({ min = 0, max = NO_LIMIT }: Range): PriceBand => ({
  minPrice: toServerAmount(min),
  maxPrice: max === NO_LIMIT ? NO_LIMIT : Math.min(toServerAmount(max), NO_LIMIT),
});

const short = (amount: MoneyAmount) => shortNumber(amount, true);

/** A range to choose: "Less than 50K", "50K - 100K", "More than 250K". */
export const choiceText = (band: PriceBand) =>
  isAnyPrice(band)
    ? I18n.t('aitools.unLimitPrice')
    : rangeText({ min: sumOf(band.minPrice), max: sumOf(band.maxPrice) }, short, ' - ');

/** The range that is chosen: "50K - 100K", "250K - Unlimited". */
export function bandText(band: PriceBand) {
  const unlimited = I18n.t('aitools.unLimitText');
  if (isAnyPrice(band)) return unlimited;
  return `${short(band.minPrice)} - ${sumOf(band.maxPrice) === NO_LIMIT ? unlimited : short(band.maxPrice)}`;
}

import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { sumOf } from '@/app/tools/money';
import type { GoodsInfo } from '../records';

/** "1.2K sold". Nothing is said of a product that hasn't sold yet. */
export function soldText({ saleQuantity }: Pick<GoodsInfo, 'saleQuantity'>) {
  return countText(saleQuantity, I18n.t('salesed'));
}

/** The same for the last seven days. */
export function soldThisWeekText({ saleIncreasedQuantity }: GoodsInfo) {
  return countText(saleIncreasedQuantity, I18n.t('selection.lastSales'));
}

const countText = (count: number | undefined, label: string) =>
  sumOf(count) > 0 ? `${shortNumber(count)} ${label}` : '';

/** Behind an amount that is only the least one, because the variants' prices differ. */
export const plusSign = ({ saleMinPrice, saleMaxPrice }: Partial<GoodsInfo>) =>
  sumOf(saleMinPrice) > 0 && sumOf(saleMaxPrice) > sumOf(saleMinPrice) ? '+' : '';

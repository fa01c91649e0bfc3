import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { NO_LIMIT } from '@/app/tools/noLimit';
import type { ProductMonitor } from '../records';

/** Their sentence names the days that are looked at before those on which a product must sell well. */
const RANGE_FIRST = ['th', 'zh', 'my'];

/** What a monitor looks for, as a sentence. Every second piece of it is a value. */
export function monitorRule(monitor: ProductMonitor) {
  const { typeName, calculateDays, days, minSaleIncreasedQuantity } = monitor;
  const [first, second] = RANGE_FIRST.includes(I18n.locale) ? [days, calculateDays] : [calculateDays, days];
  const price = priceText(monitor);
  return [
    I18n.t('monitor.priceInfo.1'),
    typeName,
    I18n.t('monitor.priceInfo.2'),
    first,
    I18n.t('monitor.priceInfo.3'),
    second,
    I18n.t('monitor.priceInfo.4'),
    minSaleIncreasedQuantity,
    I18n.t('monitor.priceInfo.5') + (price && I18n.t('monitor.priceInfo.6')),
    price,
  ].map((piece) => String(piece ?? '').trim());
}

function priceText({ saleMinPrice, saleMaxPrice }: ProductMonitor) {
  if (saleMinPrice === undefined || saleMinPrice === null || sumOf(saleMaxPrice) === 0) return '';
  if (sumOf(saleMaxPrice) === NO_LIMIT) return `≥ ${moneyText(saleMinPrice)}`;
  return `${moneyText(saleMinPrice)}~${moneyText(saleMaxPrice)}`;
}

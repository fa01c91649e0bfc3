import { sumOf } from '@/app/tools/money';
import type { MonitorGoods } from '../records';

/** How much of all its sales a product has made lately: "<1%", "12%", ">100%". */
export function growthText({ saleQuantity, saleIncreasedQuantity }: Partial<MonitorGoods>) {
  const all = sumOf(saleQuantity);
  const percent = all > 0 ? (sumOf(saleIncreasedQuantity) / all) * 100 : 0;
  if (percent < 1) return '<1%';
  return percent > 100 ? '>100%' : `${Math.round(percent)}%`;
}

import { getDayStr } from '@/app/tools/dates';
import type { GoodsSaleLog } from '@/products/records';
import type { ChartSeries } from '@/ui/charts/ChartView';

/** A product's sales on each of the last seven days, today included. Days without a record count as 0. */
export function salesOfWeek(log: GoodsSaleLog[] = []): ChartSeries {
  const days = [6, 5, 4, 3, 2, 1, 0].map((daysAgo) => getDayStr(daysAgo, 'DD/MM/YYYY'));
  const salesOn = (day: string) => log.findLast(({ createTime }) => createTime.includes(day))?.saleIncreasedQuantity;
  return { XData: days, YData: days.map((day) => salesOn(day) ?? 0), splitNumber: 0 };
}

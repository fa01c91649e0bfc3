import { getDayStr } from '@/app/tools/dates';
import { sumOf } from '@/app/tools/money';
import { asList, asText } from '@/app/tools/untrusted';
import type { GoodsSaleLog } from '@/products/records';
import type { ChartSeries } from '@/ui/charts/ChartView';

/** A product's sales on each of the last seven days, today included. Days without a record count as 0. */
export function salesOfWeek(log?: GoodsSaleLog[]): ChartSeries {
  const days = [6, 5, 4, 3, 2, 1, 0].map((daysAgo) => getDayStr(daysAgo, 'DD/MM/YYYY'));
  const salesOn = (day: string) => asList(log).findLast(({ createTime }) => asText(createTime)?.includes(day));
  return { XData: days, YData: days.map((day) => sumOf(salesOn(day)?.saleIncreasedQuantity)), splitNumber: 0 };
}

/*
 * Checks the seven daily figures for missing, repeated, undated and old records. The expected
 * lists run from six days ago to today.
 */
import { serverTime } from '@/app/tools/dates';
import type { GoodsSaleLog } from '@/products/records';
import { salesOfWeek } from './salesOfWeek';

/**
 * Counts back from the hour after noon in local time, which leaves hours to spare on both sides of
 * the day.
 */
const sale = (daysAgo: number, saleIncreasedQuantity: number) => ({
  createTime: serverTime(new Date().setHours(12) - daysAgo * 24 * 60 * 60 * 1000),
  saleIncreasedQuantity,
});

test.each([
  ['no record', undefined, [0, 0, 0, 0, 0, 0, 0]],
  ['the later of two records for a day', [sale(6, 3), sale(0, 5), sale(0, 7)], [3, 0, 0, 0, 0, 0, 7]],
  ['no day for a record without one', [{ saleIncreasedQuantity: 3 } as GoodsSaleLog], [0, 0, 0, 0, 0, 0, 0]],
  ['nothing that is older than a week', [sale(8, 9), sale(1, 2)], [0, 0, 0, 0, 0, 2, 0]],
])('%s', (_, log, sales) => expect(salesOfWeek(log).YData).toEqual(sales));

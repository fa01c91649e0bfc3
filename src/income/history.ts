import dayjs from 'dayjs';
import { parseTime } from '@/app/tools/dates';
import type { ChartSeries } from '@/ui/charts/ChartView';
import { type Figure, figureOf } from './figures';
import { IncomeApi } from './IncomeApi';
import { Period } from './periods';
import type { IncomeRow } from './records';

/** What each full hour of today has brought, or each of the last 7 or 28 days. */
export type History = {
  period: Exclude<Period, typeof Period.all>;
  /** When it was asked for, in milliseconds: the chart ends there, however long the answer took. */
  time: number;
  rows: IncomeRow[];
};

const DAYS = { [Period.week]: 7, [Period.fourWeeks]: 28 };

export async function loadHistory(period: History['period']): Promise<History> {
  const time = Date.now();
  const limit = period === Period.today ? dayjs(time).hour() : DAYS[period];
  const answer = await IncomeApi.listHistory({ page: 1, limit, filterType: period });
  return { period, time, rows: answer?.list ?? [] };
}

/** A figure over time. What an hour has brought stands at its end. */
export function chartOf({ period, time, rows }: History, figure: Figure): ChartSeries {
  const { points, ...axis } = period === Period.today ? hoursUntil(time) : daysBefore(time, DAYS[period]);
  const places = rows.map(({ createTime }) => {
    const start = parseTime(createTime);
    return (period === Period.today ? start.startOf('hour').add(1, 'hour') : start.startOf('day')).valueOf();
  });
  const YData = points.map((point) => figureOf(rows[places.indexOf(point)] ?? {}, figure));
  return { ...axis, YData };
}

/** The axis ends at the next hour that is labelled: with every third one, at 12:00 from 10 o'clock on. */
function hoursUntil(time: number) {
  const midnight = dayjs(time).startOf('day');
  const hour = dayjs(time).hour();
  const step = Math.max(1, Math.ceil(hour / 4));
  const last = Math.ceil(hour / step) * step;
  const hours = Array.from({ length: last + 1 }, (_, index) => midnight.add(index, 'hour'));
  return {
    XData: hours.map((point, index) => (index === 24 ? '23:59' : point.format('HH:mm'))),
    points: hours.slice(0, hour + 1).map((point) => point.valueOf()),
    splitNumber: step - 1,
  };
}

function daysBefore(time: number, count: number) {
  const first = dayjs(time).startOf('day').subtract(count, 'day');
  const days = Array.from({ length: count }, (_, index) => first.add(index, 'day'));
  return {
    XData: days.map((day) => day.format('MMM D')),
    points: days.map((day) => day.valueOf()),
    splitNumber: count > 7 ? 4 : 0,
  };
}

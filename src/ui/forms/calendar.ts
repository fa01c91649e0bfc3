import dayjs from 'dayjs';
import { DAY } from './days';

/** Some days in a row. The end is missing until it is chosen too. */
export type DayRange = { start: string; end?: string };

/** The first days of all months from one day to another. */
export function monthsBetween(from: string, to: string) {
  const first = dayjs(from).startOf('month');
  return Array.from({ length: dayjs(to).diff(first, 'month') + 1 }, (_, index) =>
    first.add(index, 'month').format(DAY),
  );
}

/** The weeks of a month, from Sunday on. Days of other months are left out. */
export function weeksOf(month: string) {
  const first = dayjs(month);
  const empty = first.day();
  const weeks = Math.ceil((empty + first.daysInMonth()) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = first.add(week * 7 + weekday - empty, 'day');
      return day.isSame(first, 'month') ? day.format(DAY) : undefined;
    }),
  );
}

/** The first press begins a range, the second one ends it, whichever day is earlier. */
export function chooseDay({ start, end }: DayRange, day: string): DayRange {
  if (end) return { start: day };
  return day < start ? { start: day, end: start } : { start, end: day };
}

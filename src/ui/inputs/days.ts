import dayjs from 'dayjs';

/** Days are texts such as "2026-03-17", so that the earlier one is the smaller one. */
export type DayRange = { start: string; end?: string };

export const DAY = 'YYYY-MM-DD';

export const today = () => dayjs().format(DAY);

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

/** The parts of a day that wheels turn, in the order in which they stand side by side. */
export const PARTS = ['date', 'month', 'year'] as const;
export type DayPart = (typeof PARTS)[number];

/** Which values a part can take, while the others stay. */
export function valuesOf(part: DayPart, day: string, earliest: string, latest: string) {
  const [first, last] = [dayjs(earliest), dayjs(latest)];
  if (part === 'year') return numbers(first.year(), last.year());
  const unit = part === 'month' ? 'year' : 'month';
  const longest = part === 'month' ? 11 : dayjs(day).daysInMonth();
  const from = first.isSame(day, unit) ? first.get(part) : Number(part === 'date');
  return numbers(from, last.isSame(day, unit) ? last.get(part) : longest);
}

/** The same day with another part. Where there is none, it's the nearest one. */
export function turnDay(day: string, part: DayPart, value: number, earliest: string, latest: string) {
  const month = dayjs(day).date(1);
  const turned = part === 'date' ? month : month.set(part, value);
  const date = part === 'date' ? value : Math.min(dayjs(day).date(), turned.daysInMonth());
  const text = turned.date(date).format(DAY);
  return text < earliest ? earliest : text > latest ? latest : text;
}

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

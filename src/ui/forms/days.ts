import dayjs from 'dayjs';

/** Days are texts such as "2026-03-17", so that the earlier one is the smaller one. */
export const DAY = 'YYYY-MM-DD';

export const today = () => dayjs().format(DAY);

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

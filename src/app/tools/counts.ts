import { countrySetting } from '@/app/country/CountrySetting';
import { isEmptyStr } from './texts';

/** A count in short: 999, "1.9K", "1.5M". Amounts come in hundredths outside Indonesia, which `divideByHundred` says. */
export function shortNumber(value: number | string | null | undefined, divideByHundred = false) {
  const number = (Number(value) || 0) / (divideByHundred ? countrySetting('priceBase') : 1);
  if (number >= 1_000_000) return `${floorTo(number / 1_000_000, 1)}M`;
  if (number >= 1000) return `${floorTo(number / 1000, 1)}K`;
  return String(floorTo(number, 1));
}

/** A number to speak of roughly: 1234 gives 1000, 1560 gives 2000. */
export function formatRoundNum(value?: number) {
  const rounded = Math.round(value ?? 0);
  const size = 10 ** (String(rounded).length - 1);
  return Math.round(rounded / size) * size;
}

/** A percentage that never promises more than there is: cut down, not rounded. */
export const floorDot = (value: number | string | null | undefined, decimals: number) =>
  isEmptyStr(value) ? '0' : floorTo(Number(value) || 0, decimals);

/** For pages to come. The smallest value of a field. Where there are no records there is none: that fails. */
export const findMin = <Field extends string>(records: Record<Field, number>[], field: Field) =>
  records.map((record) => record[field]).reduce((least, value) => Math.min(least, value));

/** Cuts off what follows. Twelve digits are enough, and free of what binary fractions add: 0.29 × 100 is 28.999999999999996. */
export function floorTo(value: number, decimals: number) {
  const shift = 10 ** decimals;
  return Math.floor(Number((value * shift).toPrecision(12))) / shift;
}

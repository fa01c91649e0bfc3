import { asNumber } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';

/** A figure as it is. One that the server doesn't know reads "-". */
export function figureText(value?: number, unit = '') {
  const figure = asNumber(value);
  return figure === undefined ? '-' : figure + unit;
}

/** "1.3K". It rounds, and its steps lie a little higher than those of `shortNumber`. */
export function countText(value?: number) {
  const count = asNumber(value) ?? 0;
  if (count > 1_000_000) return `${(count / 1_000_000).toFixed(1)}M`;
  if (count > 1000) return `${(count / 1000).toFixed(1)}K`;
  return figureText(value);
}

/** "25.5%" of 2550 hundredths. */
export const percentText = (hundredths?: number) => figureText((asNumber(hundredths) ?? Number.NaN) / 100, '%');

/** The same as a share of the whole. */
export const shareOf = (hundredths?: number) => (asNumber(hundredths) ?? 0) / 10_000;

/** What an account's weight means, up to the `highest` of each band, and what to do then. */
export const weightBands: { name: TextKey; highest: number; range: string; advice: TextKey }[] = [
  { name: 'diagnosis.low', highest: 25, range: '(0-25)', advice: 'diagnosis.immediateImprove' },
  { name: 'diagnosis.medium', highest: 50, range: '(26-50)', advice: 'diagnosis.takeNecessary' },
  { name: 'diagnosis.good', highest: 75, range: '(51-75)', advice: 'diagnosis.maintainDo' },
  { name: 'diagnosis.best', highest: 100, range: '(76-100)', advice: 'diagnosis.stayActive' },
];

/** The band of a weight, or what the bands are called when it isn't known. */
export const bandName = (weight = Number.NaN) =>
  weightBands.find(({ highest }) => weight <= highest)?.name ?? 'diagnosis.kindWeight';

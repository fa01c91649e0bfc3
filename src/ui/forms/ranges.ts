import { I18n } from '@/app/I18n';
import { wholeNumber } from '@/app/tools/money';
import { NO_LIMIT } from '@/app/tools/noLimit';

/** A missing bound hasn't been entered. */
export type Range = { min?: number; max?: number };

/** What lists are filtered by, such as a price: the ranges on offer, and what each says. */
export type Scale = { presets: Required<Range>[]; label: (preset: Required<Range>) => string };

/** A scale from each bound to the next: "Less than 30K", "30K - 60K", "More than 60K". The last bound stands for none. */
export function scaleOf(bounds: number[], write: (bound: number) => string, dash = '-'): Scale {
  const label = (preset: Required<Range>) => rangeText(preset, write, dash, bounds.at(-1));
  return { presets: bounds.slice(1).map((max, index) => ({ min: bounds[index] ?? 0, max })), label };
}

export function rangeText(
  { min, max }: Required<Range>,
  write: (bound: number) => string,
  dash: string,
  none = NO_LIMIT,
) {
  if (min === 0) return `${I18n.t('aitools.down')} ${write(max)}`;
  if (max === none) return `${I18n.t('aitools.up')} ${write(min)}`;
  return write(min) + dash + write(max);
}

export const isSame = (a: Range, b: Range) => a.min === b.min && a.max === b.max;

/** The same range with the lower bound as it was typed. What is no whole number changes nothing. */
export const withMin = (range: Range, typed: string, limit = NO_LIMIT): Range => ({
  ...range,
  min: typedBound(typed, limit) ?? range.min,
});

/** The same for the upper bound. One that says "Unlimited" goes with the first key. */
export const withMax = (range: Range, typed: string, limit = NO_LIMIT): Range => ({
  ...range,
  max: (typedBound(typed, limit) ?? (range.max === NO_LIMIT ? 0 : range.max)) || undefined,
});

function typedBound(typed: string, limit: number) {
  const number = typed ? wholeNumber(typed) : 0;
  return number === undefined ? undefined : Math.min(number, limit);
}

/** Whether the bounds were typed the wrong way round. */
export const isReversed = ({ min, max }: Range) => !!min && !!max && max < min;

/** Reversed bounds change places. */
export const inOrder = (range: Range): Range => (isReversed(range) ? { min: range.max, max: range.min } : range);

/** Whether any of a filter's ranges narrows a list down. */
export const isActive = (filter: Record<string, Range>) => Object.values(filter).some(({ min, max }) => min || max);

import { I18n } from '@/app/I18n';

/** What counts of a share while it is typed into the sheet: a whole number above 0, or nothing. */
export const readShare = (typed: string) => /^\+?([1-9]\d*)$/.exec(typed)?.[1] ?? '';

/** What is wrong with a share, if anything. A member's own one has to be above the `base` that all Tollan Pros get. */
export function shareMistake(share: number, base = 0) {
  if (share < 30) return `${I18n.t('marbel.rateMust')} ≥ 30%`;
  if (share > 99) return `${I18n.t('marbel.rateMust')} < 100%`;
  if (share <= base) return I18n.t('marbel.rateMustMoreDefault');
}

/** The card of a member takes the nearest share that is possible there. */
export const nearestShare = (share: number) => Math.min(100, Math.max(30, share));

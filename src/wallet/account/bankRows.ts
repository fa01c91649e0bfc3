import { initialOf, withInitials } from '@/ui/forms/withInitials';
import type { BankEntry } from '../records';

/** Stands above the popular banks. */
export const HOT = 'hot';

/** A bank, or the heading of those that follow. */
export type BankListRow = BankEntry | string;

/** The banks under their initials, each group in the server's order. Above all of them the popular ones can stand once more. */
export function bankRows(banks: readonly BankEntry[], showHot: boolean): BankListRow[] {
  const sorted = [...banks].sort((a, b) => initialOf(a.name).localeCompare(initialOf(b.name)));
  const hot = showHot ? sorted.filter(({ sort }) => sort > 0) : [];
  return [...(hot.length > 0 ? [HOT, ...hot] : []), ...withInitials(sorted, ({ name }) => name)];
}

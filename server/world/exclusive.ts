import type { MarketEntry } from './market';
import type { Person } from './Person';

/** The exclusive commission on a product, in percent: all of it for a Marbel, and for a Tollan Pro the Marbel's share. */
export function exclusiveRate({ goods: { id } }: MarketEntry, person?: Person) {
  const rate = id % 4 ? 4.125 + (id % 9) : 0;
  const { bossStatus, currentPct = 0 } = person?.profile ?? {};
  return bossStatus ? rate : (rate * currentPct) / 100;
}

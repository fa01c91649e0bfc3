import type { GoodsInfo } from '@/products/records';
import type { Person } from './Person';

/** Money counts in the country's smallest unit. Points pay for samples, coins for followers. */
export type Purse = 'money' | 'points' | 'coins';

/** How the list of points numbers what moved them. Those of money are in `IncomeRecordType`, of coins in `CoinSource`. */
export const PointSource = { sale: 1, sample: 2, gift: 3 };

/** What brings or costs something: an order, a campaign, a prize, a withdrawal … */
export type Transaction = {
  id: number;
  /** Below 0 when it costs something. */
  amount: number;
  time: number;
  /** When the amount became final. Until then it is estimated. */
  settledTime?: number;
  /** Refunded, refused or given up: it brings nothing. */
  isCancelled?: boolean;
  /** What it was for. */
  remark?: string;
  goods?: GoodsInfo;
};

/** Whom it came by, when that was somebody else. A leader gets a part of what members earn. */
type Origin = {
  member?: Person;
  /** Who led the member then. */
  leader?: Person;
  pct?: number;
};

/** What a transaction means for one creator: the ledger consists of these. */
export class Entry {
  constructor(
    readonly purse: Purse,
    /** What it came from or went to, by the numbers that the purse's list has in the application. */
    readonly source: number,
    readonly transaction: Transaction,
    readonly origin: Origin = {},
  ) {}

  get amount() {
    return Math.trunc((this.transaction.amount * (this.origin.pct ?? 100)) / 100);
  }

  get time() {
    return this.transaction.time;
  }

  get state(): 'estimated' | 'settled' | 'cancelled' {
    const { isCancelled, settledTime } = this.transaction;
    if (isCancelled) return 'cancelled';
    return settledTime === undefined ? 'estimated' : 'settled';
  }
}

import { IncomeRecordType as Income } from '@/wallet/records';
import { Entry, type Purse } from './Entry';
import type { Order } from './Order';
import type { Withdrawal } from './Withdrawal';

/** All that a creator has earned and spent. Whatever the application shows of it is worked out from the entries. */
export class Ledger {
  entries: Entry[] = [];

  add(...entry: ConstructorParameters<typeof Entry>) {
    this.entries.push(new Entry(...entry));
  }

  /** What is settled, less what was spent. */
  balance(purse: Purse) {
    return total(this.entries.filter((entry) => entry.purse === purse && entry.state === 'settled'));
  }

  /** The money that came from these sources. */
  income(...sources: number[]) {
    return this.entries.filter(({ purse, source }) => purse === 'money' && sources.includes(source));
  }

  /** What these sources will bring once it is settled. */
  estimated(...sources: number[]) {
    return total(this.income(...sources).filter(({ state }) => state === 'estimated'));
  }

  settled(...sources: number[]) {
    return total(this.income(...sources).filter(({ state }) => state === 'settled'));
  }

  /** The creator's own orders, and not those of members. */
  get orders() {
    return this.income(Income.sales).map(({ transaction }) => transaction as Order);
  }

  get withdrawals() {
    return this.income(Income.withdrawal).map(({ transaction }) => transaction as Withdrawal);
  }
}

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What these entries bring together. */
export const total = (entries: Entry[]) => sum(entries.map(({ amount }) => amount));

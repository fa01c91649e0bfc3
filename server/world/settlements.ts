/*
 * Turns a ledger's settled money into the income records of the wallet. Entries of some sources
 * merge into one record per settlement, and the others stay single. A merged record's
 * `transactionId` is the reference by which `settledIn` finds entries again.
 */
import { IncomeRecordType as Income, type IncomeRecord } from '@/wallet/records';
import type { Entry } from './Entry';
import { groupBy } from './groupBy';
import { type Ledger, total } from './Ledger';
import { formatTime } from './time';

/** Money from these sources comes in settlements: many orders or friends at once. */
const SETTLED_TOGETHER: number[] = [Income.sales, Income.teamSales, Income.partnerSales, Income.invitation];

/** A settlement's reference says when it was made. */
const settlementOf = ({ transaction }: Entry) => `ST${Math.floor(Number(transaction.settledTime) / 1000)}`;

/** What was settled together. */
export const settledIn = (ledger: Ledger, source: number, settlementId: string) =>
  ledger.income(source).filter((entry) => settlementOf(entry) === settlementId);

/** How the creator's money came and went, newest first. */
export function recordsOf(ledger: Ledger): IncomeRecord[] {
  // Entries with an amount of zero would show as empty movements, so they are dropped here.
  const settled = ledger.entries.filter(
    ({ purse, state, amount }) => purse === 'money' && state === 'settled' && amount,
  );
  // The source is part of the key, so sales and invitations settled in the same second stay apart.
  // Other entries are their own key and form a group of one.
  const movements = groupBy(settled, (entry) =>
    SETTLED_TOGETHER.includes(entry.source) ? `${entry.source} ${settlementOf(entry)}` : entry,
  );
  return [...movements.values()]
    .sort(([a], [b]) => Number(b?.transaction.settledTime) - Number(a?.transaction.settledTime))
    .map(asRecord);
}

/**
 * The first entry speaks for its group: source and settlement second are shared, and only the
 * amounts are summed.
 */
function asRecord(entries: Entry[]): IncomeRecord {
  const [entry] = entries as [Entry];
  const { source, transaction, origin } = entry;
  return {
    type: source,
    value: total(entries),
    createTime: formatTime(Number(transaction.settledTime)),
    transactionId: SETTLED_TOGETHER.includes(source) ? settlementOf(entry) : transaction.id,
    ...(source === Income.platformBonus && {
      upperUserName: origin.member?.profile.name,
      upperUserHead: origin.member?.profile.head,
    }),
    ...(source === Income.prize && { showContent: transaction.remark }),
  };
}

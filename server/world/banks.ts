import type { BankEntry } from '@/wallet/records';
import { readContent } from './catalogue';
import type { World } from './World';

/** A bank or an e-wallet as `server/content/banks.json` describes it. */
type Bank = { country: string; name: string; logo?: string; hot?: number; wallet?: true };

/** A bank's entry in the list, and whether it is one (1) or an e-wallet (2). */
export type ListedBank = BankEntry & { type: number };

export const makeBanks = ({ country, hosts }: World): ListedBank[] =>
  readContent<Bank[]>('banks')
    .filter((bank) => bank.country === country)
    .map(({ name, logo, hot = 0, wallet }, index) => ({
      id: index + 1,
      type: wallet ? 2 : 1,
      name,
      code: `${country}${101 + index}`,
      img: logo ? `${hosts.files}/banks/${logo}.svg` : '',
      sort: hot,
    }));

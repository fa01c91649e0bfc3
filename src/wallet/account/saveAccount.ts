import { NOT_SENT, RequestFailure } from '@/app/http/RequestFailure';
import type { NewWithdrawAccount, WithdrawAccount } from '../records';
import { WalletApi } from '../WalletApi';

/** The account for withdrawals, of which everybody has one. */
export const ACCOUNT = 'withdrawal account';

/** What the server has to say is said by the client, whichever call it refuses. */
const options = { showError: true };

/**
 * Saves where withdrawals go. If there is an account, it is changed. The server is asked for it, since what an earlier
 * attempt has saved may have got no answer.
 */
export async function saveAccount(account: NewWithdrawAccount) {
  const existing = await getAccount();
  if (existing) await WalletApi.updateAccount({ ...account, withdrawAccountId: existing.id });
  else await WalletApi.saveAccount(account);
}

const getAccount = async () => (await WalletApi.listAccounts(options))?.list?.[0];

/** Whether the user has this account now. */
export async function isSaved({ accountHolderName, accountNumber, bankName }: Omit<WithdrawAccount, 'id' | 'type'>) {
  const saved = await getAccount();
  return (
    saved?.accountHolderName === accountHolderName &&
    String(saved.accountNumber) === accountNumber &&
    saved.bankName === bankName
  );
}

/** An account knows only its bank's name. If that is no bank's any more, or that of several, nothing can be sent. */
export async function findBankId(type: 1 | 2, name: string) {
  const { list = [] } = (await WalletApi.listBanks({ type, page: 1, limit: 500 }, options)) ?? {};
  const [bank, another] = list.filter((bank) => bank.name === name);
  if (!bank || another) throw new RequestFailure(NOT_SENT, '');
  return bank.id;
}

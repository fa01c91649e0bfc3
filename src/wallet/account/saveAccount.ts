import type { NewWithdrawAccount } from '../records';
import { WalletApi } from '../WalletApi';

/** What the server has to say is said by the client, whichever call it refuses. */
const options = { showError: true };

/**
 * Saves where withdrawals go. Everybody has one account: if there is one, it is changed. The server is asked for it,
 * since what an earlier attempt has saved may have got no answer.
 */
export async function saveAccount(account: NewWithdrawAccount) {
  const [existing] = (await WalletApi.getAccounts(options))?.list ?? [];
  if (existing) await WalletApi.updateAccount({ ...account, withdrawAccountId: existing.id });
  else await WalletApi.saveAccount(account);
}

/** An account knows only its bank's name. Gives nothing where that is no bank's any more, or that of several. */
export async function findBankId(type: 1 | 2, name: string) {
  const { list = [] } = (await WalletApi.getBanks({ type, page: 1, limit: 500 }, options)) ?? {};
  const [bank, another] = list.filter((bank) => bank.name === name);
  return another ? undefined : bank?.id;
}

import { NO_ANSWER } from '@/app/http/RequestFailure';
import { codeOf } from '@/app/requests/codeOf';
import { UserModel } from '@/app/session/UserModel';
import { ONCE_A_DAY, TOO_MUCH, WalletApi } from '../WalletApi';

/** `sentBefore`: an earlier attempt has arrived. `unknown`: this one may have. */
export type Outcome = 'sent' | 'sentBefore' | 'unknown' | 'tooMuch' | 'refused';

/** The users of whose latest withdrawal nobody knows whether it has arrived. */
const unanswered = new Set<number | undefined>();

/**
 * Sends money to the user's account. While an earlier attempt is without an answer, it first asks whether that one has
 * arrived, and sends nothing before it knows: the money goes out once.
 */
export async function withdraw(order: Parameters<typeof WalletApi.withdraw>[0]): Promise<Outcome> {
  const { userId } = UserModel.userInfo;
  const isRepeated = unanswered.has(userId);
  unanswered.add(userId);
  const code = (isRepeated && (await codeOf(WalletApi.checkWithdrawal()))) || (await codeOf(WalletApi.withdraw(order)));
  const hasArrived = code === 0 || code === ONCE_A_DAY;
  if (hasArrived || (code !== NO_ANSWER && !isRepeated)) unanswered.delete(userId);

  if (code === 0) return 'sent';
  if (code === ONCE_A_DAY && isRepeated) return 'sentBefore';
  if (code === NO_ANSWER) return 'unknown';
  return code === TOO_MUCH ? 'tooMuch' : 'refused';
}

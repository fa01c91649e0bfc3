/*
 * Sends a withdrawal through `submit`, which gets the request, a way to find out whether it
 * arrived, and the messages. The server is asked before sending whether a withdrawal is possible
 * today, and the same question serves as proof afterwards.
 */
import { NO_ANSWER, NOT_SENT, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page, ReplaceablePage } from '@/app/navigation/Routes';
import { codeOf } from '@/app/requests/codeOf';
import { submit } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { showOnceADay, WITHDRAWAL } from '../ledger/startWithdrawal';
import { ONCE_A_DAY, TOO_MUCH, WalletApi } from '../WalletApi';
import { backToLedger } from './backToLedger';

type Order = Parameters<typeof WalletApi.withdraw>[0];

/** Sends money to the user's account. */
export const withdraw = ({ navigation: page, route }: ReplaceablePage, order: Order) =>
  submit(page, {
    name: WITHDRAWAL,
    send: () => send(order),
    // Proves something only because `send` got a 0 to the same question before: a withdrawal
    // counted since then must be this one.
    hasArrived: async () => (await codeOf(WalletApi.checkWithdrawal())) === ONCE_A_DAY,
    renew: () => updateUserInfo(),
    success: I18n.t('myIncome.inVerification'),
    closes: route,
    showSuccess: () => NavigationService.navigate('SentPage'),
    refusal: ({ code }) => explain(code, page),
    proof: { title: I18n.t('myIncome.history'), open: backToLedger },
  });

/** Nothing leaves before the server has said that nothing did today: an earlier withdrawal may have got no answer. */
async function send(order: Order) {
  const code = await codeOf(WalletApi.checkWithdrawal());
  // Without an answer to the check, nothing has left yet. `NO_ANSWER` would suggest that the money
  // may be on its way.
  if (code) throw new RequestFailure(code === NO_ANSWER ? NOT_SENT : code, '');
  await WalletApi.withdraw(order);
}

function explain(code: number, page: Page) {
  if (code !== ONCE_A_DAY) return I18n.t(code === TOO_MUCH ? 'myIncome.noEnoughMoney' : 'myIncome.withdrawFail');
  // Asked before `backToLedger`, which would take the user off whatever page they have since
  // opened.
  if (!page.isFocused()) return I18n.t('myIncome.twentyWithdraw');
  backToLedger();
  showOnceADay();
}

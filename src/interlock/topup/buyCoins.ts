import { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import { phoneStore } from '@/platform/phoneStore';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { InterlockApi } from '../InterlockApi';
import type { TopupConfig } from '../records';
import { creditRefused } from './creditPurchases';
import { keptOrders } from './keptOrders';

/** What the user hears when the store sells nothing. Who cancels knows it, and so does who has to pay in cash. */
const MESSAGES: Record<string, TextKey | null> = {
  'user-cancelled': null,
  'deferred-payment': null,
  pending: null,
  'billing-unavailable': 'interlock.networkClosed',
  'service-timeout': 'interlock.timeOut',
  'service-disconnected': 'interlock.serverFailed',
};

/** Leads from a price to the store. Who leaves the page before that buys nothing. */
export const buyCoins = oneAtATime(async (coins: TopupConfig, page: Page) => {
  try {
    const mark = await LoadingToast.during(order(coins));
    if (!mark || !page.isFocused()) return;
    await phoneStore.buy(coins[`${phoneStore.name}ProductId`], mark);
  } catch (failure) {
    const { code } = failure as { code?: string };
    if (code === 'already-owned' && (await creditRefused())) return; // an earlier purchase wasn't finished
    if (failure instanceof RequestFailure && failure.needsUser) return;
    const message = MESSAGES[String(code)];
    if (message !== null) Toast.info(I18n.t(message ?? 'error.systemErr'));
  }
});

/** Gives the mark by which the purchase will be known, unless the user has changed meanwhile. */
async function order({ id }: TopupConfig) {
  const { token } = UserModel;
  const { orderId } = await InterlockApi.orderCoins(phoneStore.name, { topupConfigId: id });
  if (token !== UserModel.token) return;
  const mark = phoneStore.markFor(String(orderId));
  await keptOrders.keep(mark, String(orderId));
  return mark;
}

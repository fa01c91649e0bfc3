import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import type { StoreWord } from '@/platform/Purchase';
import { phoneStore } from '@/platform/phoneStore';
import { Toast } from '@/ui/overlays/Toast';
import { FollowApi } from '../FollowApi';
import type { TopupConfig } from '../records';
import { beginPurchase, creditNow, endPurchase } from './creditPurchases';
import { keptOrders } from './keptOrders';

/** What the user hears when the store sells nothing. Who cancels knows it, and so does who has to pay in cash. */
const MESSAGES: { [Word in StoreWord]?: TextKey | null } = {
  'user-cancelled': null,
  'deferred-payment': null,
  pending: null,
  'already-owned': 'interlock.earlierPurchase',
  'network-error': 'interlock.networkClosed',
  'service-error': 'interlock.networkClosed',
  'service-timeout': 'interlock.timeOut',
  'service-disconnected': 'interlock.serverFailed',
};

/** Leads from a price to the store. Who leaves the page before that buys nothing. */
export const buyCoins = (coins: TopupConfig, page: Page) =>
  askFirst(page, order(coins), (orderId, failure) => {
    if (orderId) return pay(coins[`${phoneStore.name}ProductId`], orderId);
    if (failure && !failure.needsUser) Toast.info(I18n.t('error.systemErr'));
  });

/** The store sells one thing at a time. */
const pay = oneAtATime(async (productId: string, orderId: string) => {
  beginPurchase();
  try {
    await openStore(productId, orderId);
    await endPurchase();
  } catch (failure) {
    const { code } = failure as { code?: StoreWord };
    if (code === 'already-owned' && (await creditNow())) return; // an earlier purchase wasn't finished
    const message = code && MESSAGES[code];
    if (message !== null) Toast.info(I18n.t(message ?? 'error.systemErr'));
  }
});

/** Gives the order's id, unless the user has changed meanwhile. */
async function order({ id }: TopupConfig) {
  const { token } = UserModel;
  const { orderId } = await FollowApi.orderCoins(phoneStore.name, { topupConfigId: id });
  if (token === UserModel.token) return String(orderId);
}

/** What is bought for an order may come much later. Only who has cancelled will never pay. */
async function openStore(productId: string, orderId: string) {
  const mark = phoneStore.markFor(orderId);
  await keptOrders.keep(mark, orderId);
  try {
    await phoneStore.buy(productId, mark);
  } catch (failure) {
    if ((failure as { code?: StoreWord }).code === 'user-cancelled') keptOrders.forget(mark);
    throw failure;
  }
}

import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { type Showable, whenShown } from '@/app/navigation/whenShown';
import { updateUserInfo } from '@/app/session/refreshUser';
import { whenInFrontAgain } from '@/platform/inFront';
import type { Purchase } from '@/platform/Purchase';
import { store } from '@/platform/store';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { InterlockApi } from '../InterlockApi';
import { isOurs, type KeptOrder, keptOrders } from './keptOrders';

/** The marks of the purchases that are on their way to the server: the store can bring one twice. */
const underWay = new Set<string>();

/** Those that the server has refused. That may have been its own fault, so they are sent again at the next start. */
const refused = new Set<string>();

let isListening = false;

/**
 * Brings users the coins that they have paid for, whenever this page comes into view: a purchase may have been
 * interrupted, or paid later. Gives a function that ends it. What is bought meanwhile is credited on any page.
 */
export function creditPurchases(page: Showable) {
  if (!isListening) store.onPurchase(credit);
  isListening = true;
  const stopShown = whenShown(page, creditUnfinished);
  const stopInFront = whenInFrontAgain(() => {
    if (page.isFocused()) creditUnfinished();
  });
  return () => {
    stopShown();
    stopInFront();
  };
}

/** One that can't be reached is asked again next time. Tells whether the server has heard of a purchase. */
async function creditUnfinished() {
  const purchases = await store.findUnfinished().catch(() => []);
  const areSent = await Promise.all(purchases.map(credit));
  return areSent.includes(true);
}

/** Gives refused purchases another try at once: they keep the user from buying the same again. */
export function creditRefused() {
  refused.clear();
  return creditUnfinished();
}

async function credit(purchase: Purchase) {
  const { mark, isPaid } = purchase;
  const order = await keptOrders.find(mark);
  if (!isPaid || !order || !isOurs(order) || underWay.has(mark) || refused.has(mark)) return false;
  underWay.add(mark);
  await send(purchase, order).catch((failure) => {
    const wasAnswered = failure instanceof RequestFailure && failure.code !== NO_ANSWER;
    if (wasAnswered && failure.needsUser) return; // who signs in again is back here
    if (wasAnswered) refused.add(mark);
    Toast.info(I18n.t('error.systemErr'));
  });
  underWay.delete(mark);
  return true;
}

/** The server adds the coins. Until it has done so the purchase stays unfinished, and the store brings it again. */
async function send({ mark, prove, finish }: Purchase, order: KeptOrder) {
  const confirm = async () => {
    const proof = await prove();
    if (!isOurs(order)) return false; // the store took its time
    await InterlockApi.confirmPurchase(store.name, { orderId: order.orderId, ...proof });
    return true;
  };
  if (!(await LoadingToast.during(confirm()))) return;
  const finishing = finish().then(() => keptOrders.forget(mark));
  Toast.info(I18n.t('interlock.buySuccess'));
  updateUserInfo();
  await finishing.catch(() => {}); // the server knows it when it comes again
}

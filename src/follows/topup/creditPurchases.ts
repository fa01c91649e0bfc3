import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { type Showable, whenSeen } from '@/app/navigation/whenShown';
import { updateUserInfo } from '@/app/session/refreshUser';
import { inTime } from '@/app/tools/inTime';
import type { Purchase } from '@/platform/Purchase';
import { phoneStore } from '@/platform/phoneStore';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { FollowApi } from '../FollowApi';
import { isOurs, type KeptOrder, keptOrders } from './keptOrders';

/** How long users who have just paid are kept waiting, in milliseconds. After that their coins come on any page. */
const PATIENCE = 10_000;

/** Whether the server has answered. Missing where there was nothing to send. */
type WasAnswered = boolean | undefined;

/** The purchases on their way to the server, by their marks: the store can bring one twice. */
const underWay = new Map<string, Promise<WasAnswered>>();

/**
 * Those that the server has refused, and whether they rest. That may have been its own fault, so they are sent again when
 * the user next presses a price, and at the next start.
 */
const refused = new Map<string, boolean>();

let isListening = false;

/** Whether the store has told of a purchase since the user last pressed a price. */
let hasTold = false;

/**
 * Brings users the coins that they have paid for, whenever this page comes into view: a purchase may have been
 * interrupted, or paid later. Gives a function that ends it. What is bought meanwhile is credited on any page.
 */
export function creditPurchases(page: Showable) {
  if (!isListening) phoneStore.onPurchase(hear);
  isListening = true;
  return whenSeen(page, creditUnfinished);
}

function hear(purchase: Purchase) {
  hasTold = true;
  if (purchase.isPaid) showProgress(credit(purchase));
}

/** Goes on in the background: one that can't be reached is asked again next time. */
async function creditUnfinished(): Promise<WasAnswered> {
  const purchases = await phoneStore.findUnfinished().catch(() => []);
  const answers = (await Promise.all(purchases.map(credit))).filter((answer) => answer !== undefined);
  return answers.length > 0 ? answers.every(Boolean) : undefined;
}

/** Call it before the store opens. Refused purchases may be sent again: they keep the user from buying the same. */
export function beginPurchase() {
  hasTold = false;
  for (const mark of refused.keys()) refused.set(mark, false);
}

/** Sends whatever the store has left, and says whether there was anything. */
export const creditNow = async () => (await showProgress(creditUnfinished())) !== undefined;

/** Call it when the store has sold something. An earlier purchase it hands over again without a word. */
export const endPurchase = async () => void (hasTold || (await creditNow()));

/** For users who have just pressed a price, and wait for their coins. */
async function showProgress(crediting: Promise<WasAnswered>) {
  const wasAnswered = await LoadingToast.during(inTime(crediting, PATIENCE, false));
  if (wasAnswered === false) {
    Toast.info(I18n.t('error.mayHaveArrived')); // whoever was told to try again would pay twice
    updateUserInfo();
  }
  return wasAnswered;
}

async function credit(purchase: Purchase): Promise<WasAnswered> {
  const { mark, isPaid } = purchase;
  const order = await keptOrders.find(mark);
  if (!isPaid || !order || !isOurs(order) || refused.get(mark)) return;
  const sending = underWay.get(mark) ?? send(purchase, order);
  underWay.set(mark, sending);
  return sending;
}

/** The server adds the coins. Until it has done so the purchase stays unfinished, and the store brings it again. */
async function send({ mark, prove, finish }: Purchase, order: KeptOrder): Promise<WasAnswered> {
  let finishing: Promise<unknown> = Promise.resolve();
  try {
    const proof = await prove(refused.has(mark));
    if (!isOurs(order)) return; // the store took its time
    await FollowApi.confirmPurchase(phoneStore.name, { orderId: order.orderId, ...proof });
    finishing = finish().then(() => keptOrders.forget(mark));
    Toast.info(I18n.t('interlock.buySuccess'));
    updateUserInfo();
  } catch (failure) {
    if (!(failure instanceof RequestFailure) || failure.code === NO_ANSWER) return false;
    if (failure.needsUser) return true; // who signs in again is back here
    refused.set(mark, true);
    Toast.info(I18n.t('error.systemErr'));
  } finally {
    finishing.catch(() => {}).then(() => underWay.delete(mark)); // the server knows it when it comes again
  }
  return true;
}

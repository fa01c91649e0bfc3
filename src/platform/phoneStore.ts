import { randomUUID } from 'expo-crypto';
import {
  finishTransaction,
  getAvailablePurchases,
  getPendingTransactionsIOS,
  getReceiptDataIOS,
  initConnection,
  type PurchaseAndroid,
  type PurchaseIOS,
  purchaseUpdatedListener,
  requestPurchase,
  requestReceiptRefreshIOS,
} from 'expo-iap';
import { Platform } from 'react-native';
import { type Purchase, StoreFailure } from './Purchase';

const isApple = Platform.OS === 'ios';

let connection: Promise<unknown> | undefined;

/** Reaches the store first. After any failure that is done anew, for the connection may have been lost. */
async function reach<Result>(act: () => Promise<Result>) {
  try {
    connection ??= initConnection().catch(() => {
      throw new StoreFailure('service-disconnected');
    });
    await connection;
    return await act();
  } catch (failure) {
    connection = undefined;
    throw failure;
  }
}

/** A server could check nothing without it. */
function needed(text?: string | null) {
  if (!text) throw new StoreFailure('purchase-verification-failed');
  return text;
}

const fromApple = (purchase: PurchaseIOS) => ({
  mark: purchase.appAccountToken?.toLowerCase() ?? '', // iOS writes it in capitals
  prove: async (wasRefused: boolean) => {
    const known = wasRefused ? '' : await getReceiptDataIOS(); // after a first purchase there is none yet
    const receipt = known || (await requestReceiptRefreshIOS());
    return { transactionReceipt: needed(receipt) };
  },
});

const fromGoogle = (purchase: PurchaseAndroid) => ({
  mark: purchase.obfuscatedAccountIdAndroid ?? '',
  prove: async () => ({ purchaseToken: needed(purchase.purchaseToken), purchaseInfo: purchase.dataAndroid ?? '' }),
});

const asPurchase = (purchase: PurchaseAndroid | PurchaseIOS): Purchase => ({
  ...(isApple ? fromApple(purchase as PurchaseIOS) : fromGoogle(purchase as PurchaseAndroid)),
  isPaid: purchase.purchaseState === 'purchased',
  finish: () => reach(() => finishTransaction({ purchase, isConsumable: true })),
});

/** Where the phone's users pay: Apple's store or Google's. */
export const phoneStore = {
  name: isApple ? ('apple' as const) : ('google' as const),

  /** A mark by which the purchase for an order is known again. Apple lets nothing but a UUID travel with it. */
  markFor: (orderId: string) => (isApple ? randomUUID() : orderId),

  /**
   * Opens the store, and ends when the user has left it. Fails with a `StoreWord` as its `code` when nothing was bought.
   * Apple's store hands over an earlier purchase that isn't finished, and then `onPurchase` hears nothing.
   */
  async buy(productId: string, mark: string) {
    const apple = { sku: productId, appAccountToken: mark };
    const google = { skus: [productId], obfuscatedAccountId: mark };
    await reach(() => requestPurchase({ type: 'in-app', request: { apple, google } }));
  },

  /** All that was bought and isn't finished. On iOS the general call can leave out what is used up. */
  async findUnfinished() {
    const purchases = await reach<(PurchaseAndroid | PurchaseIOS)[]>(
      isApple ? getPendingTransactionsIOS : getAvailablePurchases,
    );
    return purchases.map(asPurchase);
  },

  /** Hears of each purchase as it is made, and as it is paid. */
  onPurchase(hear: (purchase: Purchase) => void) {
    purchaseUpdatedListener((purchase) => hear(asPurchase(purchase)));
  },
};

/*
 * Passes the store's calls on to the sample phone. A purchase reaches the application through the
 * listener and not as the result of `buy`, so `onPurchase` has to be called before it.
 */
import { type Purchase, StoreFailure, type StoreWord } from './Purchase';
import { samplePhone } from './samplePhone';

/**
 * Holds one listener: a second call of `onPurchase` replaces the first.
 */
let tell = (_purchase: Purchase) => {};

/** Only the sample phone has a store in a browser. It counts as Google's. */
export const phoneStore = {
  name: 'google' as 'apple' | 'google',

  markFor: (orderId: string) => orderId,

  async buy(productId: string, mark: string) {
    if (!samplePhone) throw new StoreFailure('iap-not-available');
    const failure = await samplePhone.buy(productId, mark);
    if (failure) throw new StoreFailure(failure as StoreWord);
    // Earlier unfinished purchases are in the list too, and the mark picks out this one.
    for (const purchase of await phoneStore.findUnfinished()) if (purchase.mark === mark) tell(purchase);
  },

  async findUnfinished(): Promise<Purchase[]> {
    const purchases = (await samplePhone?.findPurchases()) ?? [];
    return purchases.map(({ purchaseToken, mark, isPaid, ...record }) => ({
      mark,
      isPaid,
      prove: async () => ({ purchaseToken, purchaseInfo: JSON.stringify(record) }),
      finish: async () => samplePhone?.finishPurchase(purchaseToken),
    }));
  },

  onPurchase(hear: (purchase: Purchase) => void) {
    tell = hear;
  },
};

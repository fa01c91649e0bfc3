import type { ErrorCode } from 'expo-iap';

/** What a server checks a purchase by, when it asks the store. */
export type PurchaseProof = { purchaseToken: string; purchaseInfo: string } | { transactionReceipt: string };

/** Something that was bought in the phone's store. The store brings it again until it is finished. */
export type Purchase = {
  /** What travelled with it: see `phoneStore.markFor`. */
  mark: string;
  /** Whether the money has come. Many pay in cash, at a shop, hours after the purchase. */
  isPaid: boolean;
  /** Fails when the store has nothing to show for it. After a refusal it is asked anew, where it keeps an old proof. */
  prove: (wasRefused: boolean) => Promise<PurchaseProof>;
  finish: () => Promise<void>;
};

/** Why nothing was bought, in the words of the phones' library. */
export type StoreWord = `${ErrorCode}`;

export class StoreFailure extends Error {
  constructor(readonly code: StoreWord) {
    super(code);
  }
}

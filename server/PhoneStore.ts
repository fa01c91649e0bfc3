import type { StoreWord } from '@/platform/Purchase';
import type { SamplePurchase } from '@/platform/samplePhone';

/** The store of the phone that the browser plays. What isn't finished there outlasts the application. */
export class PhoneStore {
  /** What becomes of the next purchase: it is paid, it is to be paid in cash, or it fails for another reason. */
  next: 'paid' | 'unpaid' | StoreWord = 'paid';
  purchases: (SamplePurchase & { isFinished: boolean })[] = [];

  get unfinished() {
    return this.purchases.filter(({ isFinished }) => !isFinished);
  }

  /** Says why nothing was bought: '' for a purchase. */
  buy(productId: string, mark: string): StoreWord | '' {
    const outcome = this.next;
    this.next = 'paid';
    if (this.unfinished.some((purchase) => purchase.productId === productId)) return 'already-owned';
    const isPaid = outcome === 'paid';
    if (!isPaid && outcome !== 'unpaid') return outcome;
    this.purchases.push({ productId, mark, purchaseToken: crypto.randomUUID(), isPaid, isFinished: false });
    return '';
  }

  payInCash() {
    for (const purchase of this.purchases) purchase.isPaid = true;
  }

  find = (token: string) => this.purchases.find(({ purchaseToken }) => purchaseToken === token);

  finish(token: string) {
    Object.assign(this.find(token) ?? {}, { isFinished: true });
  }
}

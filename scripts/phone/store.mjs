/** What the library for purchases finds on a phone. Behind it stands the store of the sample world. */
export function storeModule({ store, isIOS }) {
  const asPurchase = ({ productId, mark, purchaseToken, isPaid }) => ({
    id: purchaseToken,
    productId,
    purchaseToken,
    purchaseState: isPaid ? 'purchased' : 'pending',
    transactionDate: 0,
    quantity: 1,
    isAutoRenewing: false,
    ...(isIOS
      ? { store: 'apple', transactionId: purchaseToken, appAccountToken: mark.toUpperCase() }
      : { store: 'google', obfuscatedAccountIdAndroid: mark, dataAndroid: '{}' }),
  });
  const unfinished = async () => store.unfinished.map(asPurchase);
  let tell;
  return {
    addListener(event, listener) {
      if (event === 'purchase-updated') tell = listener;
      return { remove() {} };
    },
    initConnection: async () => true,
    requestPurchase: async ({ request, skus, obfuscatedAccountId }) => {
      const code = isIOS
        ? store.buy(request.apple.sku, request.apple.appAccountToken)
        : store.buy(skus[0], obfuscatedAccountId);
      if (isIOS && code === 'already-owned') return; // hands over the earlier purchase, and tells nobody
      if (code) throw Object.assign(new Error(code), { code });
      tell(asPurchase(store.unfinished.at(-1)));
    },
    getAvailableItems: unfinished,
    getPendingTransactionsIOS: unfinished,
    getReceiptDataIOS: async () => '', // as after a first purchase
    requestReceiptRefreshIOS: async () => store.unfinished.at(-1)?.purchaseToken,
    finishTransaction: async ({ purchaseToken }) => store.finish(purchaseToken),
    consumePurchaseAndroid: async (token) => {
      store.finish(token);
      return true;
    },
  };
}

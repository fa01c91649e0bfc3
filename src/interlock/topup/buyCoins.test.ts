/** The phone's store, as its library shows it. */
const mockStore = {
  /** What was done there and by the server, in its order. */
  steps: [] as unknown[],
  unfinished: [] as object[],
  receipts: [] as string[],
  sell: jest.fn(async (_wanted: { request: Record<string, object> }) => {}),
  // The application's own listener takes this place as soon as it subscribes.
  tell: (_purchase: object) => {},
};

jest.mock('expo-crypto', () => ({ randomUUID: () => 'a1b2-c3' }));
jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));
// Jest lifts this above the imports and lets it use only outer names that begin with `mock`. The
// functions read `mockStore` when they are called, so what a test puts there counts at once.
jest.mock('expo-iap', () => ({
  initConnection: async () => true,
  requestPurchase: (wanted: never) => mockStore.sell(wanted),
  getAvailablePurchases: async () => mockStore.unfinished,
  getPendingTransactionsIOS: async () => mockStore.unfinished,
  // This and the refresh below take from one queue, so the next receipt goes to whichever is
  // called first.
  getReceiptDataIOS: async () => mockStore.receipts.shift(),
  requestReceiptRefreshIOS: async () => mockStore.receipts.shift(),
  purchaseUpdatedListener: (tell: never) => Object.assign(mockStore, { tell }),
  finishTransaction: async ({ purchase, isConsumable }: { purchase: object; isConsumable: boolean }) => {
    // If the purchase isn't marked as consumable, something other than 'finished' lands here and
    // the comparison of steps fails.
    mockStore.steps.push(isConsumable && 'finished');
    mockStore.unfinished = mockStore.unfinished.filter((other) => other !== purchase);
  },
}));

const coins = { id: 3, goldCount: 50, amount: 15_000, googleProductId: 'coins_50', appleProductId: 'apple.coins50' };
const page = { isFocused: () => true, addListener: () => () => {} };
/**
 * Lets work that nobody awaits, such as crediting what the store's listener was told, run before a
 * test looks at the steps.
 */
const settled = () => new Promise(setImmediate);

// Messages and the loading sign have timers, which would keep Jest from ending.
jest.useFakeTimers({ doNotFake: ['setImmediate'] });

/**
 * For each system: its name in the server's paths, what the store must be asked for, what it
 * reports, and the proof that must reach the server. On Android the order's id 71 is the mark
 * itself; on iOS the mark is the random id from above, and the order has to be found by it.
 */
const stores = {
  android: {
    name: 'google',
    asked: { skus: ['coins_50'], obfuscatedAccountId: '71' },
    bought: { obfuscatedAccountIdAndroid: '71', purchaseToken: 'T', dataAndroid: '{"orderId":"GPA"}' },
    proof: { purchaseToken: 'T', purchaseInfo: '{"orderId":"GPA"}' },
  },
  ios: {
    name: 'apple',
    asked: { sku: 'apple.coins50', appAccountToken: 'a1b2-c3' },
    bought: { appAccountToken: 'A1B2-C3' }, // iOS gives it back in capitals
    proof: { transactionReceipt: 'R' },
  },
};

describe.each(['android', 'ios'] as const)('on %s', (os) => {
  const { name, asked, bought, proof } = stores[os];
  const ordered = [`/api/payment/${name}_topup`, { topupConfigId: 3 }];
  // The server gives 71 as a number, and it goes back as text.
  const confirmed = [`/api/payment/${name}_notify`, { orderId: '71', ...proof }];
  let buy: () => Promise<void>;
  let look: () => Promise<void>;
  let refusal: number;

  beforeEach(async () => {
    refusal = 0;
    Object.assign(mockStore, { steps: [], unfinished: [], receipts: ['', 'R'] });
    global.fetch = jest.fn(async (url, request) => {
      // Only payment requests count as steps; others are answered but not noted.
      const path = String(url).match(/\/api\/payment.*/)?.[0];
      if (path) mockStore.steps.push([path, JSON.parse(String(request?.body))]);
      return Response.json({ code: path === confirmed[0] ? refusal : 0, data: { orderId: 71 } });
    });

    // Fresh modules have no listener and no marks of refused purchases, as after a real start.
    // They are required only once the system is set, so that they see the right one from the
    // beginning.
    jest.resetModules(); // the application starts
    require('react-native').Platform.OS = os;
    const { UserModel } = require('@/app/session/UserModel');
    await Promise.all([UserModel.saveToken('token'), UserModel.saveUserInfo({ userId: 1 })]);
    const { creditPurchases } = require('./creditPurchases');
    const { buyCoins } = require('./buyCoins');
    creditPurchases(page);
    buy = () => buyCoins(coins, page).then(settled);
    look = () => {
      creditPurchases(page);
      return settled();
    };
  });

  // Readies the next sale only. The purchase is among the unfinished before the listener hears of
  // it, as finishing takes it out of there.
  const sell = (purchaseState: string) =>
    mockStore.sell.mockImplementationOnce(async ({ request }) => {
      const purchase = { ...bought, purchaseState };
      mockStore.steps.push(request[name]);
      mockStore.unfinished.push(purchase);
      mockStore.tell(purchase);
    });

  test('the server makes an order, the store is paid, the server adds the coins, and the purchase ends', async () => {
    sell('purchased');
    await buy();
    // Must add no step: the purchase is finished, so the store has nothing left to bring.
    await look();
    expect(mockStore.steps).toEqual([ordered, asked, confirmed, 'finished']);
  });

  test('what is paid in cash waits for the money', async () => {
    sell('pending');
    await buy();
    expect(mockStore.steps).toEqual([ordered, asked]);
    // The listener isn't told of the payment, so only a look at the unfinished purchases can find
    // it.
    mockStore.unfinished = [{ ...bought, purchaseState: 'purchased' }];
    await look();
    expect(mockStore.steps.slice(2)).toEqual([confirmed, 'finished']);
  });

  test('a refused purchase stays, and is sent again when it is in the way of another', async () => {
    refusal = 500;
    sell('purchased');
    await buy();
    // The refused mark is remembered, so this look sends nothing, and one confirmation remains.
    await look();
    expect(mockStore.steps).toEqual([ordered, asked, confirmed]);
    expect(mockStore.unfinished).toHaveLength(1);

    refusal = 0;
    // The first try has used up the queue, and the proof on iOS needs a receipt again.
    mockStore.receipts = ['R'];
    mockStore.sell.mockRejectedValueOnce({ code: 'already-owned' });
    await buy();
    // The second try makes its own order, but the store turns it down before `asked` is noted.
    // Then the earlier purchase is confirmed and finished.
    expect(mockStore.steps.slice(3)).toEqual([ordered, confirmed, 'finished']);
  });

  test('nothing is sent for a purchase that was cancelled', async () => {
    mockStore.sell.mockRejectedValueOnce({ code: 'user-cancelled' });
    await buy();
    expect(mockStore.steps).toEqual([ordered]);
  });
});

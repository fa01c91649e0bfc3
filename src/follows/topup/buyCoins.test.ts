/** The phone's store, as its library shows it. */
const mockStore = {
  /** What was done there and by the server, in its order. */
  steps: [] as unknown[],
  unfinished: [] as object[],
  receipt: '',
  sell: jest.fn(async (_wanted: { request: Record<string, object> }) => {}),
  // Does nothing until the tested code registers its listener, which then takes this place.
  tell: (_purchase: object) => {},
};

// A fixed id, so that the token expected in the iOS request is known beforehand.
jest.mock('expo-crypto', () => ({ randomUUID: () => 'a1b2-c3' }));
jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));
// Jest moves this call to the top of the module and lets its factory use outer variables only if
// their names begin with "mock", hence `mockStore`. The functions read it when they are called,
// after it has been set.
jest.mock('expo-iap', () => ({
  initConnection: async () => true,
  requestPurchase: (wanted: never) => mockStore.sell(wanted),
  getAvailablePurchases: async () => mockStore.unfinished,
  getPendingTransactionsIOS: async () => mockStore.unfinished,
  getReceiptDataIOS: async () => mockStore.receipt,
  // Each refresh adds an R, so a receipt shows how often it was refreshed: "RR" is the second
  // time.
  requestReceiptRefreshIOS: async () => {
    mockStore.receipt += 'R';
    return mockStore.receipt;
  },
  purchaseUpdatedListener: (tell: never) => Object.assign(mockStore, { tell }),
  finishTransaction: async ({ purchase, isConsumable }: { purchase: object; isConsumable: boolean }) => {
    // A purchase that isn't finished as consumable would leave `false` among the steps and fail
    // the comparison.
    mockStore.steps.push(isConsumable && 'finished');
    // Compares by identity: the tested code has to finish the very object that the store gave it.
    mockStore.unfinished = mockStore.unfinished.filter((other) => other !== purchase);
  },
}));

const coins = { id: 3, goldCount: 50, amount: 15_000, googleProductId: 'coins_50', appleProductId: 'apple.coins50' };
/**
 * As much of a page as is needed here: it is in focus, and its listeners are never called.
 */
const page = { isFocused: () => true, addListener: () => () => {} };
/**
 * Lets the waiting promise callbacks run first, so that work which nobody awaits can end. It needs
 * the real setImmediate, which is therefore left out of the fake timers.
 */
const settled = () => new Promise(setImmediate);

// Messages and the loading sign have timers, which would keep Jest from ending.
jest.useFakeTimers({ doNotFake: ['setImmediate'] });

/**
 * What differs between the stores: the request, the purchase that comes back and the proof for the
 * server. On Android a second sending carries the same proof, on iOS a receipt that was refreshed
 * again.
 */
const stores = {
  android: {
    name: 'google',
    asked: { skus: ['coins_50'], obfuscatedAccountId: '71' },
    bought: { obfuscatedAccountIdAndroid: '71', purchaseToken: 'T', dataAndroid: '{"orderId":"GPA"}' },
    proof: { purchaseToken: 'T', purchaseInfo: '{"orderId":"GPA"}' },
    secondProof: { purchaseToken: 'T', purchaseInfo: '{"orderId":"GPA"}' },
    sellAgain: () => mockStore.sell.mockRejectedValueOnce({ code: 'already-owned' }),
  },
  ios: {
    name: 'apple',
    asked: { sku: 'apple.coins50', appAccountToken: 'a1b2-c3' },
    bought: { appAccountToken: 'A1B2-C3' }, // iOS gives it back in capitals
    proof: { transactionReceipt: 'R' },
    secondProof: { transactionReceipt: 'RR' },
    sellAgain: () => mockStore.sell.mockResolvedValueOnce(), // hands over the first purchase, and tells nobody
  },
};

describe.each(['android', 'ios'] as const)('on %s', (os) => {
  const { name, asked, bought, proof, secondProof, sellAgain } = stores[os];
  const ordered = [`/api/payment/${name}_topup`, { topupConfigId: 3 }];
  const notify = `/api/payment/${name}_notify`;
  // The server gives the order number as 71, but it is expected back as text. An Android purchase
  // carries it as the account id; an iOS one has only the token, by which its order must be found.
  const confirmed = [notify, { orderId: '71', ...proof }];
  let buy: () => Promise<void>;
  let look: () => Promise<void>;
  let refusal: number;

  beforeEach(async () => {
    refusal = 0;
    Object.assign(mockStore, { steps: [], unfinished: [], receipt: '' });
    // Plays the server. Only payment calls are noted as steps. `refusal` affects the notice alone,
    // so making an order succeeds even while purchases are refused.
    global.fetch = jest.fn(async (url, request) => {
      const path = String(url).match(/\/api\/payment.*/)?.[0];
      if (path) mockStore.steps.push([path, JSON.parse(String(request?.body))]);
      return Response.json({ code: path === notify ? refusal : 0, data: { orderId: 71 } });
    });

    // Drops the loaded modules, so that nothing they remember passes from one test to the next.
    // The code under test is therefore required below, once the platform is set, and not imported
    // at the top.
    jest.resetModules(); // the application starts
    require('react-native').Platform.OS = os;
    const { UserModel } = require('@/app/session/UserModel');
    await Promise.all([UserModel.saveToken('token'), UserModel.saveUserInfo({ userId: 1 })]);
    const { creditPurchases } = require('./creditPurchases');
    const { buyCoins } = require('./buyCoins');
    creditPurchases(page);
    buy = () => buyCoins(coins, page).then(settled);
    // Starts crediting once more, as opening the page again does, and waits for what that sends.
    look = () => {
      creditPurchases(page);
      return settled();
    };
  });

  // Lets the next sale succeed: it notes the request made to this store, keeps the purchase as
  // unfinished and only then tells the listener.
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
    // Looking again must add no step, since the purchase has been finished.
    await look();
    expect(mockStore.steps).toEqual([ordered, asked, confirmed, 'finished']);
  });

  test('what is paid in cash waits for the money', async () => {
    sell('pending');
    await buy();
    expect(mockStore.steps).toEqual([ordered, asked]);
    // The listener isn't told of this change, so only looking again can find it.
    mockStore.unfinished = [{ ...bought, purchaseState: 'purchased' }];
    await look();
    expect(mockStore.steps.slice(2)).toEqual([confirmed, 'finished']);
  });

  test('a refused purchase stays, and is sent again when it is in the way of another', async () => {
    refusal = 500;
    sell('purchased');
    await buy();
    // The same run of the application doesn't send a refused purchase again just by looking.
    await look();
    expect(mockStore.steps).toEqual([ordered, asked, confirmed]);
    expect(mockStore.unfinished).toHaveLength(1);

    refusal = 0;
    sellAgain();
    await buy();
    // No request to the store is among these steps, because `sellAgain` notes none. The old
    // purchase is sent with its second proof and finished.
    expect(mockStore.steps.slice(3)).toEqual([ordered, [notify, { orderId: '71', ...secondProof }], 'finished']);
  });

  test('nothing is sent for a purchase that was cancelled, and nothing kept', async () => {
    mockStore.sell.mockRejectedValueOnce({ code: 'user-cancelled' });
    const { getAllKeys } = require('@react-native-async-storage/async-storage');
    // Read after the start, so that only a key left behind by the purchase makes a difference.
    const stored = await getAllKeys();
    await buy();
    expect(mockStore.steps).toEqual([ordered]);
    expect(await getAllKeys()).toEqual(stored);
  });
});

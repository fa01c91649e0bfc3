import { type Context, Hono } from 'hono';
import { CoinSource, type TopupConfig } from '@/follows/records';
import { answer, answerPage, Refusal } from '../answer';
import type { PhoneStore } from '../PhoneStore';
import { type Api, signedIn } from '../session';
import type { Person } from '../world/Person';
import type { World } from '../world/World';

/** How many coins there are for how much money. */
const PRICES = {
  ID: { 50: 15_000, 100: 29_000, 300: 79_000, 500: 129_000, 1000: 249_000, 3000: 699_000 },
  TH: { 50: 3_500, 100: 6_900, 300: 18_900, 500: 29_900, 1000: 57_900, 3000: 169_000 },
};

/** An order of coins. `token` is that of the purchase which has paid for it. */
type TopUp = { id: number; person: Person; coins: TopupConfig; token?: string };

/** Coins for money, which is paid in the phone's store. */
export function topUps(world: World, store: PhoneStore) {
  const orders: TopUp[] = [];
  const packages = Object.entries(PRICES[world.country]).map(
    ([count, amount], index): TopupConfig => ({
      id: index + 1,
      goldCount: Number(count),
      amount,
      googleProductId: `coins_${count}`,
      appleProductId: `com.vantaro.creator.coins${count}`,
    }),
  );

  async function order(c: Context<Api>) {
    const person = signedIn(c);
    const { topupConfigId } = await c.req.json();
    const coins = packages.find(({ id }) => id === topupConfigId);
    if (!coins) throw new Refusal(500, 'There is no such package');
    const id = world.newId();
    orders.push({ id, person, coins });
    return answer(c, { orderId: id });
  }

  /** Adds the coins when the store knows the purchase, which can pay for one order alone. A repeated request adds none. */
  async function credit(c: Context<Api>) {
    const person = signedIn(c);
    const { orderId, purchaseToken, transactionReceipt: token = purchaseToken } = await c.req.json();
    const order = orders.find((order) => order.person === person && String(order.id) === orderId);
    const purchase = store.find(token);
    if (!order || !purchase?.isPaid) throw new Refusal(500, 'The store knows of no such purchase');
    if (order.token === token) return answer(c);
    const { googleProductId, appleProductId, goldCount } = order.coins;
    const isItsPrice = [googleProductId, appleProductId].includes(purchase.productId);
    if (!isItsPrice || order.token || orders.some((other) => other.token === token))
      throw new Refusal(500, 'This purchase pays for something else');
    order.token = token;
    person.book('coins', CoinSource.topUp, goldCount);
    return answer(c);
  }

  return new Hono<Api>()
    .get('/gold/topup_config_list', (c) => answerPage(c, packages))
    .post('/payment/google_topup', order)
    .post('/payment/apple_topup', order)
    .post('/payment/google_notify', credit)
    .post('/payment/apple_notify', credit);
}

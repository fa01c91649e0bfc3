/*
 * Checks that coins are booked only for a paid purchase that fits the order, and only once. The
 * tests buy in the phone's store, order a package and report the token. All of them share one
 * world and one store, so each compares the balance with the one it started from.
 */
import type { SampleHosts } from '@/platform/samplePhone';
import { Control } from '../Control';
import type { Person } from '../world/Person';
import { World } from '../world/World';
import { askAs } from './askAs';

const NOTIFY = '/payment/google_notify';

const world = new World('ID', { files: 'http://files' } as SampleHosts);
const [person, other] = world.people as [Person, Person];
const control = new Control();
const { post } = askAs(person, control);

/** Orders 50 coins, and gives the order's number. */
async function order() {
  // The post helper gives only a code, so the number is foretold: if newId gives 40 here, the
  // order that follows takes 41.
  const next = world.newId() + 1;
  await post('/payment/google_topup', { topupConfigId: 1 });
  return String(next);
}

/** Buys something in the phone's store, and gives the token for it. */
function pay(productId: string, outcome: 'paid' | 'unpaid' = 'paid') {
  // The outcome has to be set before buying, as it applies to the next purchase.
  control.store.next = outcome;
  control.store.buy(productId, '');
  const purchaseToken = control.store.purchases.at(-1)?.purchaseToken ?? '';
  control.store.finish(purchaseToken);
  return purchaseToken;
}

test('a purchase pays for one order, once', async () => {
  const before = person.ledger.balance('coins');
  const purchaseToken = pay('coins_50');
  const body = { orderId: await order(), purchaseToken };
  expect(await post(NOTIFY, body)).toBe(0);
  // Repeating the same report succeeds but adds nothing, so the balance at the end has grown by 50
  // and not by 100.
  expect(await post(NOTIFY, body)).toBe(0);
  expect(await post(NOTIFY, { orderId: await order(), purchaseToken })).toBe(500);
  expect(person.ledger.balance('coins')).toBe(before + 50);
});

test.each([
  { what: 'that the store never gave', token: () => 'invented' },
  { what: 'that is missing', token: () => undefined },
  { what: 'for something cheaper', token: () => pay('coins_10') },
  { what: 'for what is to be paid in cash', token: () => pay('coins_50', 'unpaid') },
  { what: 'for another user’s order', token: () => pay('coins_50'), sender: other },
])('a token $what brings nothing', async ({ token, sender = person }) => {
  const before = sender.ledger.balance('coins');
  // The order is placed by the first person whoever sends the report, which is what makes the last
  // case fail.
  const body = { orderId: await order(), purchaseToken: token() };
  expect(await askAs(sender, control).post(NOTIFY, body)).toBe(500);
  expect(sender.ledger.balance('coins')).toBe(before);
});

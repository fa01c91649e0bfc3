/*
 * Keeps each creator's product monitors and shows what they find in the market. Only the rules are
 * stored, on the person; the products are searched anew through foundBy at each request, so counts
 * and lists follow the present market. Saving and updating share one function, which replaces the
 * person's list as a whole.
 */
import { type Context, Hono } from 'hono';
import type { MonitorGoods, ProductMonitor } from '@/aitools/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { inOrder } from '../world/inOrder';
import { sum } from '../world/Ledger';
import type { MarketEntry } from '../world/market';
import { foundBy, type Monitor } from '../world/monitors';
import type { World } from '../world/World';

/** How many monitors a creator can have. */
const MOST = 10;

/** What the products are sorted by, under the numbers that the application sends. */
const ORDERS: Record<number, (entry: MarketEntry) => number> = {
  // Any other number finds no order here, and inOrder then gets undefined in place of one.
  3: ({ goods }) => goods.saleMinPrice,
  4: ({ createTime }) => createTime,
};

/** Product monitors, and what they find. */
export function monitors(world: World) {
  const { market, categories } = world;

  function describe(monitor: Monitor): ProductMonitor {
    const type = categories.find(({ id }) => id === monitor.typeId);
    const found = foundBy(monitor, market);
    // Parent and category are joined as text: 3 and 12 give "3,12". Without a parent, filter drops
    // the gap and leaves "12". The picture is that of the first product found, if there is one.
    return {
      ...monitor,
      typeName: type?.name ?? '',
      typeIds: [type?.parentId, monitor.typeId].filter(Boolean).join(),
      productImage: found[0]?.goods.productImage,
      productCount: found.length,
    };
  }

  /** A new monitor, or a new rule for a known one. Each category can be monitored once. */
  async function save(c: Context<Api>) {
    const person = signedIn(c);
    // Only a request without an id gets a new one, which is what tells a new monitor from a
    // changed one.
    const { id = world.newId(), typeId, ...rule } = await c.req.json();
    const monitor: Monitor = { ...rule, id, typeId: Number(typeId) };
    // Leaves out the monitor being saved, so that it isn't counted against itself. With ten
    // monitors, a change sees nine others and passes, while a new one sees ten and is refused.
    const others = person.monitors.filter((other) => other.id !== id);
    if (others.length >= MOST) throw new Refusal(150107, 'No more monitors');
    if (others.some((other) => other.typeId === monitor.typeId)) throw new Refusal(150108, 'Monitored already');
    // The saved monitor moves to the front, also when it was only changed.
    person.monitors = [monitor, ...others];
    return answer(c);
  }

  return new Hono<Api>()
    .get('/count', (c) => {
      const counts = signedIn(c).monitors.map((monitor) => foundBy(monitor, market).length);
      // A product that two monitors find counts twice in goodsCount.
      return answer(c, { monitorCount: counts.length, goodsCount: sum(counts) });
    })
    .get('/list', (c) => answerPage(c, signedIn(c).monitors.map(describe)))
    .post('/save', save)
    .post('/update', save)
    .post('/delete', async (c) => {
      const person = signedIn(c);
      const { id } = await c.req.json();
      // An unknown id removes nothing, and the answer is a success all the same.
      person.monitors = person.monitors.filter((monitor) => monitor.id !== id);
      return answer(c);
    })
    .get('/goods_list', (c) => {
      const { id, sort, sortType } = c.req.query();
      const monitor = signedIn(c).monitors.find((monitor) => monitor.id === Number(id));
      // An unknown monitor gives an empty list, not a refusal.
      const found = monitor ? foundBy(monitor, market) : [];
      return answerPage(
        c,
        inOrder(found, ORDERS[Number(sort)], sortType).map(({ goods }): MonitorGoods => goods),
      );
    });
}

/*
 * Answers with a signed-in person's commission-bearing orders and with a few figures about the
 * last day. The list routes differ in the income types they pick from the ledger; both then go
 * through `answerOrders`, which filters, sorts and pages the entries and lets `asOrder` flatten
 * entry, order and product into one row. `answerOrders` is exported because a room's order list
 * takes the same path.
 */
import { type Context, Hono } from 'hono';
import type { AffiliateOrder } from '@/products/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import { answer, answerPage } from '../answer';
import { type Api, signedIn } from '../session';
import type { Entry } from '../world/Entry';
import { sum } from '../world/Ledger';
import type { Order } from '../world/Order';
import { DAY, formatTime } from '../world/time';
import type { World } from '../world/World';

/** The numbers of `settlementStatus`. */
const STATUS = { estimated: 0, settled: 1, cancelled: 2 };

/** What was ordered through the creators' showcases: through one's own, and those of a Marbel's team. */
export function orders({ people }: World) {
  return new Hono<Api>()
    .get('/order/list', (c) => answerOrders(c, signedIn(c).ledger.income(Income.sales)))
    .get('/boss/lower_order_list', (c) =>
      answerOrders(c, signedIn(c).ledger.income(Income.teamSales, Income.partnerSales)),
    )
    .get('/order/last_time', (c) => answer(c, { lastTime: formatTime(Date.now()) }))
    .get('/order/last_day_sales', (c) => {
      // People without a recent order stay in as 0, which `filter(Boolean)` drops again: counts of
      // 0, 2 and 3 make 2 users and 5 orders.
      const counts = people.map(({ ledger }) => ledger.orders.filter(({ time }) => time > Date.now() - DAY).length);
      return answer(c, { userCount: counts.filter(Boolean).length, orderCount: sum(counts) });
    });
}

/** Newest first, and only those in the state that is asked for. */
export function answerOrders(c: Context<Api>, entries: Entry[]) {
  const status = c.req.query('settlementStatus');
  const wanted = entries.filter(({ state }) => !status || STATUS[state] === Number(status));
  // `filter` has made a new array, so sorting in place leaves the caller's entries in their own
  // order.
  return answerPage(c, wanted.sort((a, b) => b.time - a.time).map(asOrder));
}

/**
 * Takes entries whose transaction is an `Order`; the cast checks nothing.
 */
function asOrder({ source, state, amount, transaction, origin }: Entry): AffiliateOrder {
  const order = transaction as Order;
  const { entry, price, quantity, base, ratePct, time, settledTime } = order;
  // A member's member sells in the team of the member.
  const member = source === Income.partnerSales ? origin.leader : origin.member;
  // The rate is a fraction of the base: a `ratePct` of 10 with an `origin.pct` of 20 gives 10 * 20
  // / 10,000 = 0.02, and without a `pct` 0.1.
  return {
    orderId: order.number,
    productImage: entry.goods.productImage,
    productName: entry.goods.productName,
    sku: order.variant,
    price,
    quantity,
    settlementStatus: STATUS[state],
    orderCreateTime: formatTime(time),
    settlementTime: settledTime ? formatTime(settledTime) : '',
    cashbackBase: base,
    cashback: amount,
    cashbackRate: (ratePct * (origin.pct ?? 100)) / 10_000,
    showTiktokUserName: member?.profile.tiktok,
    showUserHead: member?.profile.head,
    showUserStatus: member && (source === Income.teamSales ? 1 : 2),
  };
}

/*
 * Breaks a settlement down into the products, orders, members or friends behind it. Every route
 * starts with `asked`, which picks the entries of one income type and settlement from the
 * signed-in person's ledger and refuses an empty result. The rows are then grouped or mapped from
 * those entries and paged, while the totals beside them are taken from all entries, so they stay
 * the same from page to page.
 */
import { type Context, Hono } from 'hono';
import {
  IncomeRecordType as Income,
  type MemberShare,
  type SettledFriend,
  type SettledInviter,
  type SettledOrder,
  type SettledProduct,
} from '@/wallet/records';
import { answer, pageOf, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import type { Entry } from '../world/Entry';
import { groupBy } from '../world/groupBy';
import { sum, total } from '../world/Ledger';
import type { Order } from '../world/Order';
import type { Person } from '../world/Person';
import { settledIn } from '../world/settlements';
import { formatTime } from '../world/time';

/** What stands behind the ledger's records: products and their orders, members, friends. */
export function settlements() {
  return new Hono<Api>()
    .get('/sales/product_list', (c) => {
      const { entries, settlementId, settlementTime } = asked(c, Income.sales);
      // Orders of one product become one row, whose rate is read from the first of them.
      const byGoods = groupBy(entries, (entry) => orderOf(entry).entry.goods);
      const rows = [...byGoods].map(
        ([goods, entries]): SettledProduct => ({
          settlementId,
          productId: goods.id,
          productImage: goods.productImage,
          productName: goods.productName,
          settlementRatePct: orderOf(entries[0]).ratePct,
          cashbackBase: sum(entries.map((entry) => orderOf(entry).base)),
          cashback: total(entries),
          skuQuantity: entries.length,
        }),
      );
      // Counts orders, not pieces: one order with a quantity of 3 adds 1 to `skuCount`, as it does
      // to a row's `skuQuantity`.
      const sums = { settlementId, settlementTime, cashback: total(entries), skuCount: entries.length };
      return answer(c, { page: pageOf(c, rows), ...sums });
    })
    .get('/sales/sku_list', (c) => {
      const { entries } = asked(c, Income.sales);
      const rows = entries.map((entry): SettledOrder => {
        const { number, variant, price, quantity, returnQuantity } = orderOf(entry);
        return { orderId: number, sku: variant, price, quantity, returnQuantity };
      });
      // One rate stands for the whole list, taken from its first order. That suits a request
      // narrowed to one product by `productId`.
      const sums = {
        cashback: total(entries),
        settlementRatePct: orderOf(entries[0]).ratePct,
        skuCount: entries.length,
      };
      return answer(c, { page: pageOf(c, rows), ...sums });
    })
    .get('/team/list', (c) => answerMembers(c, Income.teamSales))
    .get('/partner/list', (c) => answerMembers(c, Income.partnerSales))
    .get('/register/lower_list', (c) =>
      answerFriends(c, (friend): SettledFriend => {
        const { name = '', head = '' } = friend?.profile ?? {};
        return { lowerUserName: name, lowerUserHead: head };
      }),
    )
    .get('/register/upper_list', (c) =>
      answerFriends(c, (friend): SettledInviter => {
        const { name = '', head = '' } = friend?.leader?.profile ?? {};
        return { upperUserName: name, upperUserHead: head };
      }),
    );
}

/** A row for each friend who has brought a bonus. */
function answerFriends(c: Context<Api>, rowOf: (friend?: Person) => object) {
  // `head` is the settlement's id and time, passed on unchanged into the answer.
  const { entries, ...head } = asked(c, Income.invitation);
  // The origin's member is the friend. Both register lists share this step and differ in `rowOf`:
  // one shows the friend, the other the friend's leader, with empty texts where there is none.
  const rows = entries.map(({ origin }) => rowOf(origin.member));
  return answer(c, { page: pageOf(c, rows), ...head, amount: total(entries) });
}

/**
 * Unchecked: without an entry the result is undefined despite its type. It is meant for entries of
 * sales, whose transaction is an `Order`.
 */
const orderOf = (entry?: Entry) => entry?.transaction as Order;

function asked(c: Context<Api>, source: number) {
  const { settlementId = '', productId } = c.req.query();
  // The order is looked at only if a `productId` is given, which lets entries that are not sales
  // pass through the same function.
  const entries = settledIn(signedIn(c).ledger, source, settlementId).filter(
    (entry) => !productId || orderOf(entry).entry.goods.id === Number(productId),
  );
  // Guarantees callers at least one entry, so reading `entries[0]` after this is sound. Its time
  // stands for the whole settlement.
  if (!entries[0]) throw new Refusal(1001, 'There is no such settlement');
  return { entries, settlementId, settlementTime: formatTime(Number(entries[0].transaction.settledTime)) };
}

/** What each member has brought. */
function answerMembers(c: Context<Api>, source: number) {
  const { entries, ...head } = asked(c, source);
  // The inner `entries` are those of one member and hide the outer ones, so `amount` in a row is
  // that member's share.
  const rows = [...groupBy(entries, ({ origin }) => origin.member)].map(([member, entries]): MemberShare => {
    // The leader is taken from the first entry and appears only in the partner list; for the team,
    // spreading `false` adds no fields.
    const leader = entries[0]?.origin.leader;
    return {
      userName: member?.profile.name ?? '',
      userHead: member?.profile.head ?? '',
      amount: total(entries),
      ...(source === Income.partnerSales && {
        upperUserName: leader?.profile.name,
        upperUserHead: leader?.profile.head,
      }),
    };
  });
  // Here `entries` are all of them again, so this amount is the sum of the rows.
  return answer(c, { page: pageOf(c, rows), ...head, amount: total(entries) });
}

/*
 * Answers questions about income by computing every figure from the signed-in person's ledger. A
 * request names a period by number, which becomes a start and an end; the entries within it are
 * then summed up as totals, per step of time or per product. Nothing is stored here, so the pages
 * agree as long as they use the same functions for periods and figures.
 */
import { Hono } from 'hono';
import type { IncomeProduct, IncomeRow, SeenMember } from '@/income/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import { answer, answerPage } from '../answer';
import { type Api, signedIn } from '../session';
import { profileOf } from '../world/memberRecords';
import { activityOf, figuresOf, type Period, periodOf, productsOf, statisticsOf, thisMonth } from '../world/statistics';
import { formatTime, HOUR, midnight } from '../world/time';

/** Whose orders each number of `objectType` asks for. */
const SELLERS = [
  [],
  [Income.sales],
  [Income.teamSales],
  [Income.partnerSales],
  [Income.teamSales, Income.partnerSales],
];

/** What creators and their teams earn: all of it follows from their ledgers. */
export function income() {
  return new Hono<Api>()
    .get('/team/month_income', (c) => answer(c, statisticsOf(signedIn(c), thisMonth())))
    .get('/team/info', (c) =>
      answer(c, figuresOf(signedIn(c).ledger.entries, periodOf(Number(c.req.query('filterType'))))),
    )
    .get('/team/income_list', (c) => {
      const { entries } = signedIn(c).ledger;
      // Each step is computed from the full entries by itself, and its row is dated by the step's
      // start.
      const list = stepsOf(c.req.query('filterType')).map(
        (step): IncomeRow => ({ createTime: formatTime(step.start), ...figuresOf(entries, step) }),
      );
      return answer(c, { list });
    })
    .get('/team/goods_list', (c) => {
      const { filterType, objectType } = c.req.query();
      // Type 4 passes both team and partner sales. A missing or unknown type passes no kinds, just
      // as 0 does.
      const orders = signedIn(c).ledger.income(...(SELLERS[Number(objectType)] ?? []));
      return answerPage(
        c,
        productsOf(orders, periodOf(Number(filterType))).map(
          ({ goods, revenue, pieces, income }): IncomeProduct => ({
            goodsId: goods.id,
            productImage: goods.productImage,
            productName: goods.productName,
            estGmv: revenue,
            salesQuantity: pieces,
            estIncome: income,
          }),
        ),
      );
    })
    .get('/team/lower_user_list_of_status', (c) => {
      const status = Number(c.req.query('status'));
      // Activity is worked out at the time of the request, so a member can move to another list
      // without any change here.
      const members = signedIn(c).team.members.filter((member) => activityOf(member) === status);
      return answerPage<SeenMember>(c, members.map(profileOf));
    });
}

/** Each full hour of today (1), or each of the last 7 (2) or 28 days (3). */
function stepsOf(filterType?: string): Period[] {
  // The days run from the oldest to yesterday: with 7, the first goes from `midnight(7)` to
  // `midnight(6)` and the last ends at today's midnight.
  const days = filterType === '2' ? 7 : filterType === '3' ? 28 : 0;
  if (days)
    return Array.from({ length: days }, (_, index) => ({
      start: midnight(days - index),
      end: midnight(days - index - 1),
    }));
  // The hour that has begun is left out: at 12:40 there are 12 steps, the last from 11:00 to
  // 12:00, and at 00:10 there are none. The date is made from `Date.now()` so that it follows a
  // clock stopped by tests.
  return Array.from({ length: new Date(Date.now()).getHours() }, (_, hour) => {
    const start = midnight() + hour * HOUR;
    return { start, end: start + HOUR };
  });
}

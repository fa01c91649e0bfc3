/*
 * Checks that the money shown on different pages agrees, for each role, in two countries and at
 * three times of day. Nothing is compared with fixed amounts: each test fetches a total from one
 * route, adds up the rows of another and expects the same number. Balances are matched with
 * records and open orders, settlements with their contents, periods with their days, and teams
 * with their members and products. The clock stands still meanwhile, so all routes and
 * expectations mean the same moment.
 */
import { getMills } from '@/app/tools/dates';
import { sumOf } from '@/app/tools/money';
import { type Figure, figureOf } from '@/income/figures';
import type { IncomeProduct, IncomeRow, IncomeStats } from '@/income/records';
import type { SampleHosts } from '@/platform/samplePhone';
import type { AffiliateOrder } from '@/products/records';
import type { LowerUserInfo } from '@/team/records';
import { IncomeRecordType as Income, type IncomeRecord } from '@/wallet/records';
import type { Role } from '../world/people';
import { DAY, midnight } from '../world/time';
import { World } from '../world/World';
import { askAs } from './askAs';

const ROLES: Role[] = ['newcomer', 'wenlo', 'tollan', 'tollanPro', 'dervan', 'marbel'];
/**
 * The limit is large enough to bring whole lists on one page; a sum over a part would not match.
 */
const ALL = 'page=1&limit=100000';

/** What the rows of a list have together. */
const sumUp = <Row>(rows: Row[], value: (row: Row) => string | number | undefined) => sumOf(...rows.map(value));

/**
 * Shortly after midnight today is nearly empty, and shortly before it nearly full, which is where
 * the bounds of periods go wrong first.
 */
const TIMES = ['00:10', '12:40', '23:50'];
const CASES = (['ID', 'TH'] as const).flatMap((country) => TIMES.map((time) => [country, time] as const));

/** Whatever page one looks at, the money is the same. */
describe.each(CASES)('in %s at %s', (country, time) => {
  let world: World;

  beforeAll(() => {
    const [hour, minute] = time.split(':').map(Number);
    // The clock has to stop before the world is built, so that its data and the expectations share
    // one present. Only `Date.now` is replaced; `new Date()` without arguments still tells the
    // real time.
    jest.spyOn(Date, 'now').mockReturnValue(new Date().setHours(Number(hour), minute, 0, 0));
    world = new World(country, { files: 'http://files' } as SampleHosts);
  });
  afterAll(() => jest.restoreAllMocks());

  const signIn = (role: Role) => askAs(world.people.find((person) => person.role === role) as World['people'][0]).get;

  test.each(ROLES)("a %s's balances are what the ledger and the orders say", async (role) => {
    const get = signIn(role);
    const user = await get('/user/info');
    const records: IncomeRecord[] = (await get(`/coin/coin_list?type=0&${ALL}`)).list;
    expect(sumUp(records, ({ value }) => value)).toBe(user.unlockCoin);

    const open: AffiliateOrder[] = (await get(`/order/list?settlementStatus=0&${ALL}`)).list;
    // Orders that are not settled yet make up the estimated sales.
    expect(sumUp(open, ({ cashback }) => cashback)).toBe(user.salesCoinEstimated);

    const ever: IncomeStats = await get('/team/user_info?filterType=0');
    // Estimates include what was paid already: if 100 was estimated ever and 70 was paid, 30 has
    // to be open. The lines below ask the same of each other source.
    expect(sumOf(ever.salesCoinEst)).toBe(sumOf(ever.salesCoinActual, user.salesCoinEstimated));
    expect(sumOf(ever.taskCoinEst)).toBe(sumOf(ever.taskCoinActual, user.taskCoinEstimated));
    expect(sumOf(ever.teamSalesCoinEst)).toBe(sumOf(ever.teamSalesCoinActual, user.teamCoinEstimated));
    expect(sumOf(ever.teamTaskCoinEst)).toBe(sumOf(ever.teamTaskCoinActual, user.teamTaskCoinEstimated));
    expect(sumOf(ever.partnerSalesCoinEst)).toBe(sumOf(ever.partnerSalesCoinActual, user.partnerSalesCoinEstimated));
    expect(sumOf(ever.partnerTaskCoinEst)).toBe(sumOf(ever.partnerTaskCoinActual, user.partnerTaskCoinEstimated));
    // The estimates less the completed income leave what is open. `lowerCoinEstimated` is added
    // because the figures do not contain it.
    expect(user.estimatedCoin).toBe(
      figureOf(ever, 'estimated') - figureOf(ever, 'completed') + sumOf(user.lowerCoinEstimated),
    );
  });

  test.each(ROLES)("a %s's settlements are their products, orders and members", async (role) => {
    const get = signIn(role);
    const records: IncomeRecord[] = (await get(`/coin/coin_list?type=1&${ALL}`)).list;
    const paths = {
      [Income.sales]: 'sales/product_list',
      [Income.teamSales]: 'team/list',
      [Income.partnerSales]: 'partner/list',
    };
    // Object keys are strings, so the type is turned back into a number before it is compared with
    // the records.
    for (const [type, path] of Object.entries(paths))
      for (const { value, transactionId } of records.filter((record) => record.type === Number(type))) {
        // Besides the page of rows the answer holds the settlement's own sums, so both can be
        // checked against the record.
        const { page, ...sums } = await get(`/settlement/${path}?settlementId=${transactionId}&${ALL}`);
        // Depending on the path, the sum is called `amount` or `cashback`.
        expect(sums.amount ?? sums.cashback).toBe(value);
        expect(sumUp(page.list, (row: Record<string, number>) => row.amount ?? row.cashback)).toBe(value);
      }
  });

  test.each(ROLES)("a %s's periods are their hours, days, orders and products", async (role) => {
    const get = signIn(role);
    const [today, week]: IncomeStats[] = [
      await get('/team/user_info?filterType=1'),
      await get('/team/user_info?filterType=2'),
    ] as const;
    const added: Figure[] = ['estimated', 'completed', 'revenue', 'ownOrders', 'teamPieces'];
    // Only the periods made of whole days are added up here: 2 has 7 days, 3 has 28.
    for (const filterType of [2, 3]) {
      const { list: days }: { list: IncomeRow[] } = await get(`/team/income_list?filterType=${filterType}`);
      const period: IncomeStats = await get(`/team/user_info?filterType=${filterType}`);
      for (const figure of added) expect(sumUp(days, (day) => figureOf(day, figure))).toBe(figureOf(period, figure));
    }

    const { list: orders }: { list: AffiliateOrder[] } = await get(`/order/list?${ALL}`);
    // The start belongs to the period and the end does not, so an order at midnight is counted in
    // one day only.
    const paid = (from: number, until: number) =>
      sumUp(
        orders.filter(({ orderCreateTime }) => getMills(orderCreateTime) >= from && getMills(orderCreateTime) < until),
        ({ cashback }) => cashback,
      );
    expect(today?.salesCoinEst).toBe(paid(midnight(), Infinity));
    // Today is compared with yesterday up to the same time: at 12:40, with yesterday from 00:00 to
    // 12:40.
    expect(today?.salesCoinEstPrev).toBe(paid(midnight(1), Date.now() - DAY));
    // The week is the seven full days before today; today's orders are not part of it.
    expect(week?.salesCoinEst).toBe(paid(midnight(7), midnight()));
    expect(week?.salesCoinEstPrev).toBe(paid(midnight(14), midnight(7)));
  });

  test.each(ROLES)("a %s's team is its members, and its income is their products", async (role) => {
    const get = signIn(role);
    for (const filterType of [0, 1, 2]) {
      const team: IncomeStats = await get(`/team/user_info?filterType=${filterType}`);
      const { list: members }: { list: LowerUserInfo[] } = await get(
        `/team/lower_user_list?filterType=${filterType}&${ALL}`,
      );
      // A member brings in income directly and through their own members; only both together make
      // the team's estimate.
      expect(
        sumUp(members, (member) => sumOf(member.teamSalesCoinEstToUpper, member.teamTaskCoinEstToUpper)) +
          sumUp(members, ({ partnerCoinEstLowerToUpperUpper }) => partnerCoinEstLowerToUpperUpper),
      ).toBe(figureOf(team, 'teamEstimated'));
      expect(sumUp(members, (member) => sumOf(member.gmvEstToUpper, member.gmvEstLowerToUpperUpper))).toBe(
        figureOf(team, 'teamRevenue'),
      );

      // Type 1 asks for the products of the person's own orders, 4 for those of the whole team.
      for (const [objectType, figure] of [
        [1, 'ownOrdersEstimated'],
        [4, 'teamOrdersEstimated'],
      ] as const) {
        const { list: products }: { list: IncomeProduct[] } = await get(
          `/team/goods_list?filterType=${filterType}&objectType=${objectType}&${ALL}`,
        );
        expect(sumUp(products, ({ estIncome }) => estIncome)).toBe(figureOf(team, figure));
      }
    }
  });
});

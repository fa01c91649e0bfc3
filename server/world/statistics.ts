import type { IncomeStats } from '@/income/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import type { Entry } from './Entry';
import { groupBy } from './groupBy';
import { sum, total } from './Ledger';
import type { Order } from './Order';
import type { Person } from './Person';
import { DAY, midnight } from './time';

/** From a moment on and before another one. What is older is compared to the period before. */
export type Period = { start: number; end: number; before?: Period };

const ALL_TIME: Period = { start: 0, end: Infinity };

/** The periods that the application asks for, by their numbers. */
export function periodOf(filterType: number): Period {
  const periods = [
    ALL_TIME,
    { start: midnight(), end: Infinity, before: { start: midnight(1), end: Date.now() - DAY } },
    { start: midnight(7), end: midnight(), before: { start: midnight(14), end: midnight(7) } },
    { start: midnight(28), end: midnight(), before: { start: midnight(56), end: midnight(28) } },
  ];
  return periods[filterType] ?? ALL_TIME;
}

/** Since the first of this month. */
export function thisMonth(): Period {
  const start = new Date(midnight()).setDate(1);
  return { start, end: Infinity, before: { start: 2 * start - Date.now(), end: start } };
}

/** What a creator and their team have done in a period, and in the one before. */
export function statisticsOf({ ledger, team }: Person, period: Period): IncomeStats {
  const before = period.before ? figuresOf(ledger.entries, period.before) : {};
  const { settled } = moneyOf(ledger.entries, period);
  const revenueOf = (source: number) => soldBy(settled.filter((entry) => entry.source === source)).revenue;
  const countOf = (activity: number) => team.members.filter((member) => activityOf(member) === activity).length;
  return {
    ...figuresOf(ledger.entries, period),
    ...Object.fromEntries(Object.entries(before).map(([name, value]) => [`${name}Prev`, value])),
    gmvActual: revenueOf(Income.sales),
    lowerGmvActual: revenueOf(Income.teamSales),
    lowerLowerGmvActual: revenueOf(Income.partnerSales),
    lowerActiveUserCount: countOf(1),
    lowerLostingUserCount: countOf(2),
    lowerLostedUserCount: countOf(3),
  };
}

/** 1 for who was here in the last 7 days, 2 for who was in the last 28, 3 for everybody else. */
export function activityOf({ lastLogin }: Person) {
  const days = (Date.now() - lastLogin) / DAY;
  return days <= 7 ? 1 : days <= 28 ? 2 : 3;
}

/** The money of a period: what was paid in it is estimated at least, and what was settled in it is final. */
export function moneyOf(entries: Entry[], { start, end }: Period) {
  const isWithin = (time = -1) => time >= start && time < end;
  const money = entries.filter(({ purse, state }) => purse === 'money' && state !== 'cancelled');
  return {
    paid: money.filter(({ time }) => isWithin(time)),
    settled: money.filter(({ transaction }) => isWithin(transaction.settledTime)),
  };
}

/** What these entries tell of a period. */
export function figuresOf(entries: Entry[], period: Period) {
  const { paid, settled } = moneyOf(entries, period);

  const from = (all: Entry[], ...sources: number[]) => all.filter(({ source }) => sources.includes(source));
  const own = soldBy(from(paid, Income.sales));
  const lower = soldBy(from(paid, Income.teamSales));
  const lowerLower = soldBy(from(paid, Income.partnerSales));
  return {
    activityCoin: total(from(settled, Income.prize)),
    salesCoinEst: total(from(paid, Income.sales)),
    salesCoinActual: total(from(settled, Income.sales)),
    taskCoinEst: total(from(paid, Income.campaign, Income.prepaidCampaign)),
    taskCoinActual: total(from(settled, Income.campaign, Income.prepaidCampaign)),
    teamSalesCoinEst: total(from(paid, Income.teamSales)),
    teamSalesCoinActual: total(from(settled, Income.teamSales)),
    teamTaskCoinEst: total(from(paid, Income.teamCampaign)),
    teamTaskCoinActual: total(from(settled, Income.teamCampaign)),
    partnerSalesCoinEst: total(from(paid, Income.partnerSales)),
    partnerSalesCoinActual: total(from(settled, Income.partnerSales)),
    partnerTaskCoinEst: total(from(paid, Income.partnerCampaign)),
    partnerTaskCoinActual: total(from(settled, Income.partnerCampaign)),
    gmvEst: own.revenue,
    lowerGmvEst: lower.revenue,
    lowerLowerGmvEst: lowerLower.revenue,
    salesQuantity: own.pieces,
    lowerSalesQuantity: lower.pieces,
    lowerLowerSalesQuantity: lowerLower.pieces,
    orderQuantity: own.orders,
    lowerOrderQuantity: lower.orders,
    lowerLowerOrderQuantity: lowerLower.orders,
    productQuantity: own.products,
    lowerProductQuantity: lower.products,
    lowerLowerProductQuantity: lowerLower.products,
    lowerSalesUserCount: lower.sellers,
    lowerLowerSalesUserCount: lowerLower.sellers,
  };
}

/** What these orders come to together. */
export function soldBy(entries: Entry[]) {
  const orders = entries.map(({ transaction }) => transaction as Order);
  return {
    revenue: sum(orders.map(({ base }) => base)),
    pieces: sum(orders.map(({ pieces }) => pieces)),
    orders: orders.length,
    products: new Set(orders.map(({ sku }) => sku)).size,
    sellers: new Set(entries.map(({ origin }) => origin.member)).size,
  };
}

/** What was sold of each product in a period, and what these orders bring. The best seller comes first. */
export function productsOf(orders: Entry[], { start, end }: Period) {
  const paid = orders.filter(({ time, state }) => state !== 'cancelled' && time >= start && time < end);
  const byGoods = groupBy(paid, ({ transaction }) => (transaction as Order).entry.goods);
  return [...byGoods]
    .map(([goods, entries]) => ({ goods, ...soldBy(entries), income: total(entries) }))
    .sort((a, b) => b.revenue - a.revenue);
}

import { amountText, moneyText, sumOf } from '@/app/tools/money';
import { isNotEmptyStr } from '@/app/tools/texts';
import type { IncomeStats } from './records';

/** The figures of the income pages, also of some to come, and the server's fields that each adds up. First the amounts. */
const AMOUNTS = {
  // Commission: estimated, and completed
  estimated: [
    'activityCoin',
    'salesCoinEst',
    'taskCoinEst',
    'teamSalesCoinEst',
    'teamTaskCoinEst',
    'partnerSalesCoinEst',
    'partnerTaskCoinEst',
  ],
  completed: [
    'activityCoin',
    'salesCoinActual',
    'taskCoinActual',
    'teamSalesCoinActual',
    'teamTaskCoinActual',
    'partnerSalesCoinActual',
    'partnerTaskCoinActual',
  ],
  ownEstimated: ['activityCoin', 'salesCoinEst', 'taskCoinEst'],
  ownCompleted: ['activityCoin', 'salesCoinActual', 'taskCoinActual'],
  ownOrdersEstimated: ['salesCoinEst'],
  ownOrdersCompleted: ['salesCoinActual'],
  ownCampaignsEstimated: ['taskCoinEst'],
  ownCampaignsCompleted: ['taskCoinActual'],
  /** One figure, estimated and completed in one: never add it to itself. */
  ownPrizes: ['activityCoin'],
  teamEstimated: ['teamSalesCoinEst', 'teamTaskCoinEst', 'partnerSalesCoinEst', 'partnerTaskCoinEst'],
  teamCompleted: ['teamSalesCoinActual', 'teamTaskCoinActual', 'partnerSalesCoinActual', 'partnerTaskCoinActual'],
  teamOrdersEstimated: ['teamSalesCoinEst', 'partnerSalesCoinEst'],
  teamOrdersCompleted: ['teamSalesCoinActual', 'partnerSalesCoinActual'],
  teamCampaignsEstimated: ['teamTaskCoinEst', 'partnerTaskCoinEst'],
  teamCampaignsCompleted: ['teamTaskCoinActual', 'partnerTaskCoinActual'],
  campaignsEstimated: ['taskCoinEst', 'teamTaskCoinEst', 'partnerTaskCoinEst'],

  // What buyers paid
  revenue: ['gmvEst', 'lowerGmvEst', 'lowerLowerGmvEst'],
  ownRevenue: ['gmvEst'],
  ownRevenueCompleted: ['gmvActual'],
  teamRevenue: ['lowerGmvEst', 'lowerLowerGmvEst'],
  teamRevenueCompleted: ['lowerGmvActual', 'lowerLowerGmvActual'],
  /** Without the members' own members. */
  membersRevenue: ['lowerGmvEst'],
} satisfies Fields;

const COUNTS = {
  // Pieces, orders and different products
  ownPieces: ['salesQuantity'],
  teamPieces: ['lowerSalesQuantity', 'lowerLowerSalesQuantity'],
  ownOrders: ['orderQuantity'],
  teamOrders: ['lowerOrderQuantity', 'lowerLowerOrderQuantity'],
  ownProducts: ['productQuantity'],
  teamProducts: ['lowerProductQuantity', 'lowerLowerProductQuantity'],

  // Members who sold something
  sellingMembers: ['lowerSalesUserCount'],
  sellingPartners: ['lowerLowerSalesUserCount'],
} satisfies Fields;

/** How many members there are of each kind is known for now alone, so that it has no change. */
const STANDINGS = {
  activeMembers: ['lowerActiveUserCount'],
  stagnantMembers: ['lowerLostingUserCount'],
  inactiveMembers: ['lowerLostedUserCount'],
} satisfies Fields;

type Fields = Record<string, (keyof IncomeStats)[]>;

const FIELDS = { ...AMOUNTS, ...COUNTS, ...STANDINGS };

export type Figure = keyof typeof FIELDS | 'averageOrder';

/** Whether it counts something; all others are amounts. */
export const isCount = (figure: Figure) => figure in COUNTS || figure in STANDINGS;

/** A figure of the record's period, or of the period before. What is missing counts 0. */
export function figureOf(stats: IncomeStats, figure: Figure, isBefore = false): number {
  if (figure === 'averageOrder') {
    const orders = figureOf(stats, 'ownOrders', isBefore);
    return orders ? Math.floor(figureOf(stats, 'ownRevenue', isBefore) / orders) : 0;
  }
  const fields: (keyof IncomeStats)[] = FIELDS[figure];
  return sumOf(...fields.map((field) => stats[isBefore ? (`${field}Prev` as keyof IncomeStats) : field]));
}

/** A figure as it is shown: "Rp12.500", "-Rp12.500", or "12" for a count. */
export const figureText = (stats: IncomeStats, figure: Figure) => textOf(figureOf(stats, figure), figure);

/** How much more it is than in the period before: "+Rp900", "-3". Nothing where the server tells only one of both. */
export function changeText(stats: IncomeStats, figure: Figure) {
  if (figure in STANDINGS || !isComparable(stats, figure)) return;
  const change = figureOf(stats, figure) - figureOf(stats, figure, true);
  return (change < 0 ? '' : '+') + textOf(change, figure);
}

function isComparable(stats: IncomeStats, figure: Figure): boolean {
  if (figure === 'averageOrder') return isComparable(stats, 'ownOrders') && isComparable(stats, 'ownRevenue');
  const amounts = FIELDS[figure].map((field) => [stats[field], stats[`${field}Prev` as keyof IncomeStats]]);
  const [isKnown, wasKnown] = [0, 1].map((side) => amounts.some((amount) => isNotEmptyStr(amount[side])));
  if (isKnown !== wasKnown) return false;
  // What is 0 in one period and missing in the other changes no sum.
  return amounts.every(([now, before]) => isNotEmptyStr(now) === isNotEmptyStr(before) || sumOf(now, before) === 0);
}

function textOf(value: number, figure: Figure): string {
  if (value < 0) return `-${textOf(-value, figure)}`;
  return isCount(figure) ? amountText(value, true) : moneyText(value);
}

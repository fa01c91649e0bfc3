import { sumOf } from '@/app/tools/money';
import type { IncomeStats } from './records';

/** The figures that the income pages show, and the server's fields that each of them adds up. */
const FIELDS = {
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

  // What buyers paid
  revenue: ['gmvEst', 'lowerGmvEst', 'lowerLowerGmvEst'],
  ownRevenue: ['gmvEst'],
  teamRevenue: ['lowerGmvEst', 'lowerLowerGmvEst'],

  // Counts of pieces, orders and different products
  ownPieces: ['salesQuantity'],
  teamPieces: ['lowerSalesQuantity', 'lowerLowerSalesQuantity'],
  ownOrders: ['orderQuantity'],
  teamOrders: ['lowerOrderQuantity', 'lowerLowerOrderQuantity'],
  ownProducts: ['productQuantity'],
  teamProducts: ['lowerProductQuantity', 'lowerLowerProductQuantity'],

  // Counts of members
  sellingMembers: ['lowerSalesUserCount'],
  sellingPartners: ['lowerLowerSalesUserCount'],
  activeMembers: ['lowerActiveUserCount'],
  stagnantMembers: ['lowerLostingUserCount'],
  inactiveMembers: ['lowerLostedUserCount'],
} satisfies Record<string, (keyof IncomeStats)[]>;

export type Figure = keyof typeof FIELDS | 'averageOrder';

/** A figure of the record's period, or of the period before. What is missing counts 0. */
export function figureOf(stats: IncomeStats, figure: Figure, isBefore = false): number {
  if (figure === 'averageOrder') {
    const orders = figureOf(stats, 'ownOrders', isBefore);
    return orders ? Math.floor(figureOf(stats, 'ownRevenue', isBefore) / orders) : 0;
  }
  const fields: (keyof IncomeStats)[] = FIELDS[figure];
  return sumOf(...fields.map((field) => stats[isBefore ? (`${field}Prev` as keyof IncomeStats) : field]));
}

/** How many members are active, stagnant or inactive is known for now alone. */
type ComparedFigure = Exclude<Figure, 'activeMembers' | 'stagnantMembers' | 'inactiveMembers'>;

/** How much more it is than in the period before. */
export const changeOf = (stats: IncomeStats, figure: ComparedFigure) =>
  figureOf(stats, figure) - figureOf(stats, figure, true);

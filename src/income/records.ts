import type { MoneyAmount } from '@/app/tools/money';

/**
 * A creator's figures of one period. "Est" is what was paid in it, "Actual" what was settled in it, whenever it was
 * paid; "lower" is the team, "lowerLower" the members' own members. Those ending in "Prev" are of the period before.
 */
export type IncomeStats = {
  // What the user earns: by sales, campaigns and prizes
  salesCoinEst?: MoneyAmount;
  salesCoinEstPrev?: MoneyAmount;
  salesCoinActual?: MoneyAmount;
  salesCoinActualPrev?: MoneyAmount;
  taskCoinEst?: MoneyAmount;
  taskCoinEstPrev?: MoneyAmount;
  taskCoinActual?: MoneyAmount;
  taskCoinActualPrev?: MoneyAmount;
  /** Final at once, so that it counts in both. */
  activityCoin?: MoneyAmount;
  activityCoinPrev?: MoneyAmount;

  // What the user earns by the members' sales and campaigns
  teamSalesCoinEst?: MoneyAmount;
  teamSalesCoinEstPrev?: MoneyAmount;
  teamSalesCoinActual?: MoneyAmount;
  teamSalesCoinActualPrev?: MoneyAmount;
  teamTaskCoinEst?: MoneyAmount;
  teamTaskCoinEstPrev?: MoneyAmount;
  teamTaskCoinActual?: MoneyAmount;
  teamTaskCoinActualPrev?: MoneyAmount;

  // The same by the members' members
  partnerSalesCoinEst?: MoneyAmount;
  partnerSalesCoinEstPrev?: MoneyAmount;
  partnerSalesCoinActual?: MoneyAmount;
  partnerSalesCoinActualPrev?: MoneyAmount;
  partnerTaskCoinEst?: MoneyAmount;
  partnerTaskCoinEstPrev?: MoneyAmount;
  partnerTaskCoinActual?: MoneyAmount;
  partnerTaskCoinActualPrev?: MoneyAmount;

  // What buyers paid
  gmvEst?: MoneyAmount;
  gmvEstPrev?: MoneyAmount;
  gmvActual?: MoneyAmount;
  lowerGmvEst?: MoneyAmount;
  lowerGmvEstPrev?: MoneyAmount;
  lowerGmvActual?: MoneyAmount;
  lowerLowerGmvEst?: MoneyAmount;
  lowerLowerGmvEstPrev?: MoneyAmount;
  lowerLowerGmvActual?: MoneyAmount;

  // Pieces, orders and different products
  salesQuantity?: number;
  salesQuantityPrev?: number;
  lowerSalesQuantity?: number;
  lowerSalesQuantityPrev?: number;
  lowerLowerSalesQuantity?: number;
  lowerLowerSalesQuantityPrev?: number;
  orderQuantity?: number;
  orderQuantityPrev?: number;
  lowerOrderQuantity?: number;
  lowerOrderQuantityPrev?: number;
  lowerLowerOrderQuantity?: number;
  lowerLowerOrderQuantityPrev?: number;
  productQuantity?: number;
  productQuantityPrev?: number;
  lowerProductQuantity?: number;
  lowerProductQuantityPrev?: number;
  lowerLowerProductQuantity?: number;
  lowerLowerProductQuantityPrev?: number;

  // How many members sold something
  lowerSalesUserCount?: number;
  lowerSalesUserCountPrev?: number;
  lowerLowerSalesUserCount?: number;
  lowerLowerSalesUserCountPrev?: number;

  // How many members were last seen in the last 7 days, in the last 28, and before
  lowerActiveUserCount?: number;
  lowerLostingUserCount?: number;
  lowerLostedUserCount?: number;
};

/** The user's own team: the figures of a period, and how the team stands now. Only period 0 tells the latter reliably. */
export type TeamUserInfo = IncomeStats & {
  userName: string;
  userHead: string;
  categoryTagList: string[];
  lowerCount: number;
  lowerLowerCount: number;
  /** How many members the team may have; 100000 or more is no limit. */
  maxLowerCount: number;
  lastMaxLowerCount: number;
  /** How often the limit can still be raised on trial. */
  remainIncreaseCount: number;
  /** 0 for a team that isn't among the first. */
  rank: number;
  statisticalTime: string;
  /** When the user joined the leader. */
  bindTime: string;
  /** How many members sell a lot, something, and little. */
  excellentLowerCount?: number;
  potentialLowerCount?: number;
  generalLowerCount?: number;
};

/** The figures of an hour or a day, dated at its beginning. */
export type IncomeRow = IncomeStats & { createTime: string };

/** What was sold of a product, and what the user earns by it. */
export type IncomeProduct = {
  goodsId: number;
  productImage: string;
  productName: string;
  estGmv: MoneyAmount;
  salesQuantity: number;
  estIncome: MoneyAmount;
};

/** A member in the lists of those who are active, stagnant or inactive. */
export type SeenMember = {
  userName: string;
  userHead: string;
  tiktokUserName: string;
  followers: number;
  categoryTagList: string[];
};

import type { MoneyAmount } from '@/app/tools/money';
import type { EarningsPerPiece } from '@/products/records';

// A prize for sales, which servers call an activity

/** Both parts are missing when there is no such prize. */
export type RewardActivityInfo = {
  activity?: RewardActivity;
  /** Missing until the user has registered. */
  activityUser?: RewardSales;
};

/** What the user has sold meanwhile. What is estimated is not among the actual sales yet. */
export type RewardSales = { gmvTarget: MoneyAmount; gmvActual: MoneyAmount; gmvEstimated?: MoneyAmount };

export type RewardActivity = {
  name: string;
  img: string;
  imgBackground: string;
  /** The pictures below the user's figures, before and after the target is reached. */
  imgUnfinished: string;
  imgFinished: string;
  imgRule: string;
  /** Whether it is too late to register. */
  isActivityEnd: boolean;
  award: MoneyAmount;
};

// The ladder of prizes. Creators climb it room by room: each level that they play has a room of its own

/** The status of a level that can be played. */
export const OPEN_LEVEL = 1;

export type ActivityLevel = {
  id: number;
  /** The prize. Levels are compared by it. */
  award: MoneyAmount;
  /** What the user has to sell, estimated and settled together. */
  targetGmv: MoneyAmount;
  /** How many members of the group have to reach their own target. */
  inviteUserCount: number;
  maxRoomUserCount: number;
  /** 1: an invitation's link works once. */
  tokenValidCount: number;
  /** Whether it can be played again, and still after a higher level. */
  isAllowRepeatCreate: boolean;
  /** Which part of the prize consoles who gives up the group, for the user and for each member who has succeeded. */
  comfortAwardPct: number;
  /** The rules, as HTML. */
  description: string;
  /** `OPEN_LEVEL`, or it isn't available. */
  status: number;
};

export const RoomStatus = {
  running: 0,
  /** All tasks are done. The prize comes when the orders are settled. */
  done: 1,
  /** The prize was paid. */
  won: 2,
  /** Time was over before all tasks were done. */
  lost: 3,
};

/** A creator's attempt at a level: the user's own, or the one that an invitation comes from. */
export type ActivityRoom = {
  id: number;
  /** Whose it is. */
  userId: number;
  userHead?: string;
  tiktokUserName?: string;
  levelId: number;
  level?: ActivityLevel;
  /** One of `RoomStatus`. */
  status: number;
  award: MoneyAmount;
  /** What was paid in the end. */
  actualAward?: MoneyAmount;
  /** The server's time, and when the room ends. */
  currentTime: string;
  expireTime: string;

  // Task 1: products in the showcase
  requiredGoodsCount: number;
  mountGoodsCount: number;

  // Task 2: sales
  estimatedGmv: MoneyAmount;
  actualGmv: MoneyAmount;

  // Task 3: a group of creators
  /** How many members have reached their own target. */
  totalGmvLowerUserCount: number;
  roomUserCount: number;
  /** Comes with an invitation's room. */
  maxRoomUserCount?: number;
  /** Whether the platform finds members by itself. */
  isRecommend: boolean;

  /** All in all, in percent. */
  withdrawPct?: number;
  /** Another room of the user that was won meanwhile, and whose orders count here no longer. */
  completedRoomId?: number;
};

/** A member of a room's group. */
export type RoomMember = {
  userId: number;
  userHead: string;
  tiktokUserName: string;
  tiktokId: string;
  followers: number;
  estimatedGmv: MoneyAmount;
  actualGmv: MoneyAmount;
  /** What this member has to sell. */
  targetGmv: MoneyAmount;
  /** How often the owner has reminded them: three times at most. */
  messagePushCount: number;
};

/** Another creator's room, which the user may join. */
export type RecommendedRoom = {
  id: number;
  userHead: string;
  tiktokUserName: string;
  followers: number;
  /** Whether it has just been opened. */
  isInitRoom: boolean;
  estimatedGmv: MoneyAmount;
  actualGmv: MoneyAmount;
  targetGmv: MoneyAmount;
  roomUserCount: number;
  maxRoomUserCount: number;
  status: number;
};

/** Who has brought the user to the ladder; 0 is nobody. */
export type LevelUserInfo = { upperUserId?: number; upperTiktokUserName?: string; upperUserHead?: string };

/** A product for the showcase. */
export type RoomGoods = EarningsPerPiece & {
  goodsId: number;
  productName: string;
  productImage: string;
  /** The product in the TikTok Shop. */
  productLink: string;
  saleMinPrice: MoneyAmount;
  saleQuantity: number;
  /** Whether it counts as added. */
  isMount: boolean;
  /** 1: the server is looking whether it was added. */
  mountCrawlerStatus: number;
  /** Of further products: 1 added, 2 the server is looking. */
  status?: number;
};

/** What was sold of a product in a room. */
export type RoomOrderGoods = {
  productImage: string;
  productName: string;
  salePrice: MoneyAmount;
  salesEstimatedAmount: MoneyAmount;
  salesActualAmount: MoneyAmount;
};

/** A WhatsApp group of creators. Only those of status 1 are shown. */
export type AffiliateGroup = { img?: string; name: string; link?: string; status: number };

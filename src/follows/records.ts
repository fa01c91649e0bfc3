import type { MoneyAmount } from '@/app/tools/money';

/** How far the server has got with a follow that it looks for on TikTok. */
export const FollowState = { waiting: 0, verified: 1, failed: 2 };

/** A creator whom the user can follow for a coin. */
export type RecommendUser = {
  /** The order of followers that this card belongs to. */
  id: number;
  tiktokId: string;
  userHead: string;
  userName: string;
  tiktokUserName: string;
  /** How many others the user has followed today. */
  followingCount: number;
};

/** What the server says to a new follow: its record, and one of `FollowState`. */
export type SubmittedFollow = { id: number; status: number };

export type VerifiedFollow = {
  /** One of `FollowState`. */
  status: number;
  /** Why it failed. 0: TikTok shows no follow; else: the user's follows on TikTok can't be seen. */
  type?: number;
};

/** How a follow stands between the two creators, once it was true. */
export const RelationState = {
  followed: 1,
  /** Who is followed says that the follower has left. */
  reported: 2,
  /** The follower has answered that: they follow again, or always did. */
  answered: 3,
  failed: 4,
};

/** Somebody follows somebody: B follows A. Times are "DD/MM/yyyy HH:mm:ss". */
export type FollowingRecord = {
  id: number;
  /** One of `RelationState`. */
  status: number;
  /** Until when A can report that B has left. */
  checkTime: string;
  /** Until when B, once reported, can follow again or appeal. */
  refollowingTime: string;
  auserHead: string;
  auserName: string;
  atiktokUserName: string;
  atiktokId: string;
  buserHead: string;
  buserName: string;
  btiktokUserName: string;
  btiktokId: string;
};

/** Followers that the user has exchanged coins for. */
export type FollowingBuyOrder = {
  id: number;
  count: number;
  /** How many have come so far. */
  currentCount?: number;
  followerHeadList?: string[];
  /** 0: under way, 2: complete. */
  showStatus: number;
  createTime: string;
};

/** So many followers for so many coins. */
export type FollowingBuyConfig = { id: number; followerCount: number; goldCount: number };

/** So many coins for so much money. */
export type TopupConfig = {
  id: number;
  goldCount: number;
  amount: MoneyAmount;
  googleProductId: string;
  appleProductId: string;
};

export type TopupOrder = { orderId: number };

/** What moves coins, as their list numbers it. */
export const CoinSource = {
  topUp: 1,
  followers: 2,
  follow: 3,
  /** The coin for a follow that didn't last is taken back. */
  lostFollow: 4,
  newUserGift: 5,
  questionnaire: 6,
};

export type GoldRecord = {
  /** One of `CoinSource`. */
  type: number;
  /** Below 0 when coins were spent. */
  value: number;
  createTime: string;
};

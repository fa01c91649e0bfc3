import type { MoneyAmount } from '@/app/tools/money';

/** A creator as others see them in lists and requests. */
type Profile = {
  userName: string;
  userHead: string;
  tiktokUserName: string;
  tiktokId?: string;
  whatsApp?: string;
  line?: string;
  followers: number;
  categoryTagList: string[];
};

/** What a member brings the user. */
type Contributions = {
  // Those of the user's own team: by their sales and campaigns
  teamSalesCoinEstToUpper?: MoneyAmount;
  teamSalesCoinActualToUpper?: MoneyAmount;
  teamTaskCoinEstToUpper?: MoneyAmount;
  teamTaskCoinActualToUpper?: MoneyAmount;
  gmvEstToUpper?: MoneyAmount;
  salesQuantityToUpper?: number;
  productQuantityToUpper?: number;

  // The members of such a member, all together
  salesCoinEstLowerToUpperUpper?: MoneyAmount;
  salesCoinActualLowerToUpperUpper?: MoneyAmount;
  taskCoinEstLowerToUpperUpper?: MoneyAmount;
  taskCoinActualLowerToUpperUpper?: MoneyAmount;
  partnerCoinEstLowerToUpperUpper?: MoneyAmount;
  partnerCoinActualLowerToUpperUpper?: MoneyAmount;
  gmvEstLowerToUpperUpper?: MoneyAmount;
  salesQuantityLowerToUpperUpper?: number;
  productQuantityLowerToUpperUpper?: number;

  // One of those members
  partnerSalesCoinEstToUpperUpper?: MoneyAmount;
  partnerSalesCoinActualToUpperUpper?: MoneyAmount;
  partnerTaskCoinEstToUpperUpper?: MoneyAmount;
  partnerTaskCoinActualToUpperUpper?: MoneyAmount;
  gmvEstToUpperUpper?: MoneyAmount;
};

/** A member of a team. */
export type LowerUserInfo = Profile &
  Contributions & {
    userId: number;
    userGrade?: number;
    lastLoginTime: string;
    lowerCount: number;
    /** Sales videos of the last 30 days, and the views of an average one. */
    salesVideos?: number;
    avgSalesVideoViews?: number;
    /** The percentage that the Marbel gives this member. Above 0 it is a Tollan Pro. */
    distributionPct?: number;
  };

/** A team leader, with the figures of the team. */
export type UpperUserInfo = Profile & {
  userId: number;
  lastLoginTime: string;
  /** A place among the recommended leaders, 0 for none. */
  rank?: number;
  maxLowerCount: number;
  /** 1: the user has asked to leave this leader. */
  unbindStatus?: number;
  /** Whether the user has asked to join this leader. */
  isBinding?: boolean;
  lowerCount?: number;
  lowerLowerCount?: number;
  // What the leader, the members and their members have sold
  productQuantity?: number;
  lowerProductQuantity?: number;
  lowerLowerProductQuantity?: number;
  gmvEst?: MoneyAmount;
  lowerGmvEst?: MoneyAmount;
  lowerLowerGmvEst?: MoneyAmount;
};

/** A creator who asks to join the user's team. */
export type BindRequest = Profile & {
  id: number;
  /** 0 pending, 1 approved, 2 rejected; anything else has failed. */
  status: number;
  salesQuantity: number;
  estGmv: MoneyAmount;
};

/** A member who asks to leave it. Status: 0 pending, 1 approved, 2 approved by time, 3 rejected, 4 failed. */
export type UnbindRequest = BindRequest & { createTime: string; estCoin: MoneyAmount };

/** How many members a team may have with these monthly sales. No `maxGmv` means no upper end. */
export type TeamLimitBand = { minGmv: MoneyAmount; maxGmv?: MoneyAmount; count: number };

/** A team in the ranking of all teams. */
export type TeamRankItem = Pick<Profile, 'userName' | 'userHead' | 'categoryTagList'> & {
  lowerCount: number;
  lowerLowerCount?: number;
  estGmv: MoneyAmount;
  rank: number;
};

/** A creator on the leaderboards of the invite page: who invited most, who earned most. */
export type InviteRankEntry = {
  userName: string;
  userHead: string;
  userGrade: number;
  lowerCount: number;
  salesAmount: MoneyAmount;
};

/** Someone whose invitation code a creator without a leader may enter. */
export type Inviter = { userName: string; userHead: string; userAccount: string };

/** What a member sold of one product or one brand. */
export type MemberSalesRow = {
  goodsId?: number;
  productImage?: string;
  productName?: string;
  salePrice?: MoneyAmount;
  brandImage?: string;
  brandName?: string;
  salesAmountSearch: MoneyAmount;
  salesCountSearch: number;
};

/** Someone who signed up through the user's invitation. */
export type InvitedUser = {
  head: string;
  name: string;
  grade: number;
  /** What the friend sold: still to succeed, and succeeded. */
  salesAmount: MoneyAmount;
  signAmount: MoneyAmount;
  /** Whether the friend sold enough for the bonus: 0 not yet, 1 yes, 2 too late. */
  salesTaskStatus: number;
};

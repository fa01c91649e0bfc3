import type { MoneyAmount } from '@/app/tools/money';
import type { GoodsInfo, MaterialVideo, TiktokUser, VideoType } from '@/products/records';

/** How far a review is. */
export const CheckStatus = { running: 0, passed: 1, failed: 2 };

/** A campaign: a brand pays creators who publish videos that it accepts. */
export type Task = TaskTerms & {
  id: number;
  name: string;
  /** `TARGETED`, or open to everyone. */
  kind: number;
  /** `LINKS`, or videos on TikTok. */
  type: number;
  /** `ANNOUNCED`, or open. */
  showStatus: number;
  /** When creators can sign up. */
  startTime: string;
  endTime: string;
  createTime: string;
  currentUserCount: number;
  maxUserCount: number;
  showImgList: string[];
  brandImg: string;
  brandName: string;
  /** 0 none, 1 the market's products, 2 the campaign's own. */
  goodsShowStatus: number;
  salesGoodsList?: GoodsInfo[];
  goodsList?: TaskGoods[];
  /** 1: every video must carry all products in its cart. */
  linkAllGoodsStatus: number;
  accountConditionList: TaskCondition[];
  workConditionList: TaskCondition[];
  /** A script to read or to copy. */
  content: string;
  imgList?: string[];
  videoList?: MaterialVideo[];
  videoTypeList?: VideoType[];
  caseVideoList?: MaterialVideo[];
};

/** The kind of a campaign that is offered to chosen users only. */
export const TARGETED = 2;

/** The type of a campaign that takes links to videos on a drive. */
export const LINKS = 1;

/** The status of a campaign that nobody can sign up for yet. */
export const ANNOUNCED = 0;

/** What one creator gets, and for how many videos. `prepaidAward` is the part that comes first. */
export type TaskTerms = { award: MoneyAmount; prepaidAward: MoneyAmount; workCount: number };

export type TaskGoods = {
  name: string;
  img: string;
  minPrice: MoneyAmount;
  maxPrice: MoneyAmount;
  description: string;
};

/**
 * What a campaign asks for. Of the creator: 101 level, 102 followers, 103 categories, 104 views of an average sales
 * video, 105 sales videos, 106 sales, 199 anything else. Of each video: 201 words, 202 seconds, 299 anything else.
 */
export type TaskCondition = { type: number; valueInt?: number; valueStr?: string };

/** A creator's part in a campaign, from the sign-up on. Each `…Status` is a `CheckStatus`. */
export type TaskUser = TaskTerms & {
  userId: number;
  createTime: string;
  joinCheckStatus: number;
  joinCheckRemark?: string;
  joinCheckTime?: string;
  /** The brand looks at the videos. */
  qualityCheckStatus: number;
  qualityCheckRemark?: string;
  qualityCheckStartTime?: string;
  qualityCheckEndTime?: string;
  /** Accepted videos must stay published. */
  onlineCheckStatus: number;
  onlineCheckRemark?: string;
  onlineCheckStartTime?: string;
  onlineCheckEndTime?: string;
  /** Missing until the videos have stayed online. */
  awardCheckStatus?: number;
  awardCheckRemark?: string;
  awardCheckTime?: string;
  /** How many videos are accepted, under review and rejected. Without a count there are none. */
  agreeWorkCount?: number;
  uncheckedWorkCount?: number;
  disagreeWorkCount?: number;
};

/** A part in a campaign as the lists of one's own campaigns bring it. */
export type JoinedTask = TaskUser & { task: Task };

export type TaskUserInfo = JoinedTask & {
  userHead: string;
  userName: string;
  upperUserHead: string;
  upperUserName: string;
};

export type TaskInfo = {
  task: Task;
  /** Missing until the user has signed up. */
  taskUser?: TaskUser | null;
  /** What a targeted campaign offers this user. */
  taskDirectUser?: TaskTerms | null;
  /** The accepted videos of all creators. */
  tiktokTaskWorkList?: TaskWork[];
};

/** A video that a creator hands in: on TikTok, or a link to a file. */
export type TaskWork = {
  id: number;
  /** Its address. Two works with the same one are the same video. */
  video: string;
  img?: string;
  description?: string;
  uploadTime?: string | number;
  /** In seconds. */
  length?: number;
  videoId?: string;
  /** How far its review is: a `CheckStatus`. */
  status: number;
  /** Why it was rejected, and how it could be better. */
  failureRemark?: string;
  modifyRemark?: string;
  /** With it the brand can promote the video. */
  code?: string;
};

export type NewTaskWork = Omit<TaskWork, 'id' | 'status'>;

export type ChangedTaskWork = NewTaskWork & { taskWorkId: number };

/** What became of the videos that were handed in together. */
export type WorkSaveResult = { taskWorkList?: TaskWork[]; taskWorkErrorList?: TaskWorkError[] };

/** A video that fails the campaign's terms, and which ones. */
export type TaskWorkError = { work: NewTaskWork; conditionList: TaskCondition[] };

/** The figures that an account was checked by, and the campaign's products that the user can't sell yet. */
export type AccountCheck = { tiktokUser?: TiktokUser; goodsList?: GoodsInfo[] };

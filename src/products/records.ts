import type { MoneyAmount } from '@/app/tools/money';

/**
 * A TikTok Shop product. Lists carry the first fields, only the product's own page gets the optional ones.
 */
export type GoodsInfo = EarningsPerPiece & {
  id: number;
  productName: string;
  productImage: string;
  /** The product in the TikTok Shop, from which it is added to a showcase. */
  productLink: string;
  saleMinPrice: MoneyAmount;
  saleMaxPrice?: MoneyAmount;
  saleQuantity?: number;
  /** Sold in the last seven days. */
  saleIncreasedQuantity?: number;

  creatorRatePct?: number;
  gradeOneRatePct?: number;
  gradeTwoRatePct?: number;
  gradeThreeRatePct?: number;
  /** Whether there is a cashback on top of TikTok's commission. */
  cashbackStatus?: boolean;
  /** `DISCONTINUED`, or on sale. */
  status?: number;
  /** The lowest user level that may ask for a sample. */
  minGrade?: number;
  goodsTypeOne?: { name: string };
  imgList?: string[];
  skuList?: GoodsSku[];
  /** Whether free samples are offered at all. */
  sampleStockStatus?: boolean;
  receiveConditionList?: ReceiveCondition[];
  /** The user's favourite entry, which has an id of its own. */
  goodsCollect?: { id?: number } | null;
  caseVideoList?: CaseVideo[];
  videoList?: MaterialVideo[];
  videoTypeList?: VideoType[];
  hotTagList?: HotTag[];
  /** The description, as HTML. */
  introduce?: string;
};

/** The status of a product that is no longer on sale. */
export const DISCONTINUED = 2;

/** TikTok's commission, and the cashback for users of each level. */
export type EarningsPerPiece = {
  creatorBrokerage?: MoneyAmount;
  gradeOneBrokerage?: MoneyAmount;
  gradeTwoBrokerage?: MoneyAmount;
  gradeThreeBrokerage?: MoneyAmount;
};

/** A variant of a product. */
export type GoodsSku = {
  id: number;
  /** What a sample costs in points. Without a price it can't be chosen. */
  price?: MoneyAmount;
  sampleStock?: number;
  /** In the same order for all variants. */
  attributeList?: SkuAttribute[];
};

export type SkuAttribute = { name: string; valueName: string; skuImg?: string };

/**
 * What a creator must have for a free sample: 1 followers, 2 TikTok's creator marketplace,
 * 3 views of an average sales video, 4 sales videos; the last two in 30 days.
 */
export type ReceiveCondition = { type: number; valueInt?: number };

/** A video by others that shows how to promote the product. */
export type CaseVideo = { title: string; imgUrl?: string; videoUrl: string };

/** A video for creators to post as their own. */
export type MaterialVideo = CaseVideo & { typeId?: number };

export type VideoType = { id: number; name: string };

export type HotTag = string | { tagName: string };

/** A creator who sells a product well. */
export type HotUser = { userName: string; userHead: string; tiktokUserName: string; followers: number };

/** A commission on one product that only the user has. */
export type BrokerageRate = { brokerageRatePct: number; endTime?: string };

/** A recommended product, and those who promote it. */
export type RecommendGoods = { goods: GoodsInfo; headList: string[]; userCount: number };

/** A favourite: `id` is the entry's own, `goodsId` the product's. */
export type GoodsCollect = GoodsInfo & { goodsId: number };

/** A category of the three-level tree. */
export type GoodsType = { id: number; name: string };

/** A product of the AI tools, with its sales of the last days when they were asked for. */
export type AIProduct = GoodsInfo & { goodsSaleLogList?: GoodsSaleLog[] };

export type GoodsSaleLog = { createTime: string; saleIncreasedQuantity: number };

/** A creator's TikTok figures, as the server last collected them. */
export type TiktokUser = {
  followers?: number;
  creatorStatus?: boolean;
  /** Views of an average sales video in the last 30 days. */
  avgSalesVideoViews?: number;
  /** Sales videos in the last 30 days. */
  salesVideos?: number;
  updateTime?: string;
};

/** Whether TikTok's creator marketplace is open to the user. */
export type CreatorStatus = {
  creatorStatus?: boolean;
  /** 1: the answer is final. Otherwise the server is still asking TikTok. */
  updateStatus?: number;
  tiktokUser?: TiktokUser;
};

/** What is ordered, and where it goes. */
export type SampleOrder = {
  goodsSkuId: number;
  /** An `AddressText` as JSON. */
  receiveAddr: string;
  receiveName: string;
  receiveNumber: string;
};

/** A request for a sample, on its way from the review to the creator's door. */
export type ReceiveApply = {
  id: number;
  goodsId: number;
  /** The number that the user sees. */
  applyId: string;
  productImage: string;
  productName: string;
  sku: string;
  price: MoneyAmount;
  /** 1: paid with points, otherwise free. */
  type: number;
  /** 0 under review, 1 approved, 2 rejected for the reason in `remark`. */
  checkStatus: number;
  remark?: string;
  sendStatus?: boolean | number;
  /** The courier's number of the parcel. */
  sendOrder?: string;
  receiveStatus?: boolean | number;
  receiveName: string;
  receiveNumber: string;
  receiveAddr: string;
  createTime: string;
};

/** An order through a creator's showcase. */
export type AffiliateOrder = {
  orderId: string;
  productImage: string;
  productName: string;
  sku: string;
  price: MoneyAmount;
  quantity: number;
  /** 0 not finished, 1 completed, 2 refunded. */
  settlementStatus: number;
  orderCreateTime: string;
  settlementTime?: string;
  /** The sales that the cashback is counted on. Estimated until the order is settled, as is the cashback. */
  cashbackBase: MoneyAmount;
  cashback: MoneyAmount;
  /** The fields of a team's orders: the rate as a fraction, and whose order it is. */
  cashbackRate?: number;
  showTiktokUserName?: string;
  showUserHead?: string;
  /** 1: the member's own order, otherwise one of the member's own team. */
  showUserStatus?: number;
};

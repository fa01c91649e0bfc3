/** What the server has found out about a creator's TikTok account. Figures of videos and live streams are of 30 days. */
export type CheckResult = {
  /** Whether TikTok's creator marketplace is open to them. Otherwise the server knows little more than the value. */
  creatorStatus?: boolean | number;
  /** 1: the figures are up to date. Otherwise the server is still collecting them. */
  updateStatus?: number;

  /** The account's value, and how many creators it exceeds, in percent. */
  accountScore?: number;
  accountPer?: number;
  /** From 0 to 100. */
  weightScore?: number;
  followers?: number;
  promotedProducts?: number;
  tagList?: string[];

  /** Videos that sell something, and what each brings on average. */
  salesVideos?: number;
  avgSalesVideoViews?: number;
  avgSalesVideoLikes?: number;
  avgSalesVideoComments?: number;

  livestreams?: number;
  avgLivestreamViews?: number;
  avgLivestreamLikes?: number;
  avgLivestreamComments?: number;

  /** All videos. */
  totalVideos?: number;
  avgVideoViews?: number;
  avgVideoLikes?: number;
  avgVideoComments?: number;

  /** Who watches, in hundredths of a percent: by gender, and aged 18 to 24, 25 to 34, and above. */
  femaleRate?: number;
  maleRate?: number;
  ageRate1?: number;
  ageRate2?: number;
  ageRate3?: number;
};

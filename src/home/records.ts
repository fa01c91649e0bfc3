import type { GoodsInfo } from '@/products/records';

/** What greets the user at the start as a dialog, or floats over the home page as an icon. */
export type AppDialogItem = {
  id: number;
  /** The address of the picture that it consists of. */
  img: string;
  /** How often a phone may show it, 0 for always. */
  showCount: number;
  /** Where it leads: `{"action": page, "params": …}`. A "minVersion" in the parameters says who can follow. */
  redirectUrl: string;
};

/** A creator to look up to. */
export type CelebrityInfo = {
  name: string;
  /** Their name on TikTok. */
  username: string;
  head?: string;
  followers: number;
  introduce?: string;
};

/** A creator in the ranking by sales. */
export type SquareCreator = {
  userHead?: string;
  userName: string;
  tiktokUserName: string;
  introduce?: string;
  followers: number;
  categoryList?: { categoryName: string }[];
  /** What they sell best. */
  salesGoodsList?: GoodsInfo[];
  salesQuantity?: number;
  /** In the main unit of the money, unlike all other amounts. */
  salesGmv?: number;
};

/** A product in the ranking by sales. */
export type HotRankItem = Omit<GoodsInfo, 'id'> & { goodsId: number };

import type { MoneyAmount } from '@/app/tools/money';
import type { GoodsInfo } from '@/products/records';

export type CategorySubType = { goodsTypeId: number; goodsTypeName: string };

/** A `maxPrice` of `NO_LIMIT` is no upper limit. */
export type PriceBand = { minPrice: MoneyAmount; maxPrice: MoneyAmount };

/** A category that users can follow. */
export type MainCategory = {
  categoryId: number;
  categoryName: string;
  goodsTypeList: CategorySubType[];
  priceList: PriceBand[];
};

/** A category that the user follows. A `maxPrice` of 0 is no limit at all, whatever `minPrice` says. */
export type SelectedCategory = PriceBand & {
  id: number;
  categoryId: number;
  categoryName: string;
  goodsTypeList: CategorySubType[];
};

/** Finds products that sell more than so many pieces a day, on so many days of the last week. */
export type MonitorRule = {
  /** How many days are looked at, without today: 1 to 7. */
  days: number;
  /** On how many of them a product must sell so well. */
  calculateDays: number;
  minSaleIncreasedQuantity: number;
  /** An upper price of 0 is no limit at all, one of `NO_LIMIT` no upper one. */
  saleMinPrice: MoneyAmount;
  saleMaxPrice: MoneyAmount;
};

/** A rule for the products of one category, as the user has set it. */
export type ProductMonitor = MonitorRule & {
  id: number;
  typeName: string;
  /** The category's path from the top of the tree down: "3,302". */
  typeIds: string;
  /** One of the products that it has found, and how many there are. */
  productImage?: string;
  productCount?: number;
};

/** A product that a monitor has found. */
export type MonitorGoods = Pick<
  GoodsInfo,
  'id' | 'productImage' | 'productName' | 'saleMinPrice' | 'saleQuantity' | 'saleIncreasedQuantity'
>;

import type { MoneyAmount } from '@/app/tools/money';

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

import { PlainPage } from '@/app/navigation/PlainPage';
import type { RouteMap } from '@/app/navigation/Routes';
import { ProductDetailPage } from './detail/ProductDetailPage';
import { CategoryGoodsList } from './market/CategoryGoodsList';
import { SelectionProductPage } from './market/SelectionProductPage';
import type { GoodsInfo } from './records';
import { ShareProductGuide } from './showcase/ShareProductGuide';

export type ProductRoutes = {
  /** Shows `data` until the server has answered. */
  GoodDetail: { id: number; data?: GoodsInfo; crawlId?: string };
  ApplyList: { index?: number } | undefined;
  ApplyListDetail: { data: object; id?: number };
  ProductPage: { defaultIndex?: number } | undefined;
  SampelGratis: undefined;
  ShareProductGuide: undefined;
  MyFavorite: undefined;
  SearchPage: undefined;
  SearchResult: { searchText: string };
  CategoryGoodsListPage: { typeId: number; title: string };
  SelectionProduct: undefined;
};

export const productRoutes: RouteMap<keyof ProductRoutes> = {
  GoodDetail: () => ProductDetailPage,
  ApplyList: () => PlainPage,
  ApplyListDetail: () => PlainPage,
  ProductPage: () => PlainPage,
  SampelGratis: () => PlainPage,
  ShareProductGuide: () => ShareProductGuide,
  MyFavorite: () => PlainPage,
  SearchPage: () => PlainPage,
  SearchResult: () => PlainPage,
  CategoryGoodsListPage: () => CategoryGoodsList,
  SelectionProduct: () => SelectionProductPage,
};

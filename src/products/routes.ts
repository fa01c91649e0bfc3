import { PlainPage } from '@/app/navigation/PlainPage';
import type { RouteMap } from '@/app/navigation/Routes';
import { ShareProductGuide } from './showcase/ShareProductGuide';

export type ProductRoutes = {
  GoodDetail: { id: number; data?: object; crawlId?: number };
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
  GoodDetail: () => PlainPage,
  ApplyList: () => PlainPage,
  ApplyListDetail: () => PlainPage,
  ProductPage: () => PlainPage,
  SampelGratis: () => PlainPage,
  ShareProductGuide: () => ShareProductGuide,
  MyFavorite: () => PlainPage,
  SearchPage: () => PlainPage,
  SearchResult: () => PlainPage,
  CategoryGoodsListPage: () => PlainPage,
  SelectionProduct: () => PlainPage,
};

import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { ApplyListDetail } from './applications/ApplyListDetail';
import { ApplyListPage } from './applications/ApplyListPage';
import { ProductDetailPage } from './detail/ProductDetailPage';
import { MyFavorite } from './favourites/MyFavorite';
import { CategoryGoodsList } from './market/CategoryGoodsList';
import { SelectionProductPage } from './market/SelectionProductPage';
import { PopularPage } from './popular/PopularPage';
import type { ReceiveApply } from './records';
import { SampleRulePage } from './sample/SampleRulePage';
import { SearchPage } from './search/SearchPage';
import { SearchResult } from './search/SearchResult';
import { ShowcaseGuide } from './showcase/ShowcaseGuide';

export type ProductRoutes = {
  /** Cards open it by `openProduct`. */
  GoodDetail: { id: number; crawlId?: string };
  ApplyList: { index?: number } | undefined;
  /** `callback` runs when the user has confirmed that the sample has come. */
  ApplyListDetail: { data: ReceiveApply; id?: number; callback?: () => void };
  ProductPage: { defaultIndex?: number } | undefined;
  SampelGratis: undefined;
  ShareProductGuide: undefined;
  MyFavorite: undefined;
  SearchPage: undefined;
  /** The text is percent-encoded, as links bring it. */
  SearchResult: { searchText: string };
  CategoryGoodsListPage: { typeId: number; title: string };
  SelectionProduct: undefined;
};

export const productRoutes: RouteMap<keyof ProductRoutes> = {
  GoodDetail: () => ProductDetailPage,
  ApplyList: forUser(() => ApplyListPage),
  ApplyListDetail: forUser(() => ApplyListDetail),
  ProductPage: () => PopularPage,
  SampelGratis: () => SampleRulePage,
  ShareProductGuide: () => ShowcaseGuide,
  MyFavorite: forUser(() => MyFavorite),
  SearchPage: () => SearchPage,
  SearchResult: () => SearchResult,
  CategoryGoodsListPage: () => CategoryGoodsList,
  SelectionProduct: () => SelectionProductPage,
};

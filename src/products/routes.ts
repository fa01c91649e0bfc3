/*
 * Ties the name of each product route to the parameters it takes and to the page it opens. The
 * type is what callers and pages are checked against, the map is what yields the components. A new
 * route needs an entry in both.
 */
import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { ProductDetailPage } from './detail/ProductDetailPage';
import { MyFavorite } from './favourites/MyFavorite';
import { CategoryGoodsList } from './market/CategoryGoodsList';
import { SelectionProductPage } from './market/SelectionProductPage';
import { PopularPage } from './popular/PopularPage';
import type { ReceiveApply } from './records';
import { SampleRequestPage } from './requests/SampleRequestPage';
import { SampleRequestsPage } from './requests/SampleRequestsPage';
import { SampleRulePage } from './sample/SampleRulePage';
import { SearchPage } from './search/SearchPage';
import { SearchResult } from './search/SearchResult';
import { ShowcaseGuide } from './showcase/ShowcaseGuide';

export type ProductRoutes = {
  /** Cards open it by `openProduct`. */
  ProductDetailPage: { id: number; crawlId?: string };
  /**
   * The index is the place of a tab on the page, not a status of requests.
   */
  SampleRequestsPage: { index?: number } | undefined;
  /**
   * The page shows `data` as it is handed over and doesn't load the request by `id`, so the whole
   * record has to come along.
   */
  SampleRequestPage: { data: ReceiveApply; id?: number };
  PopularPage: { defaultIndex?: number } | undefined;
  SampleRulePage: undefined;
  ShowcaseGuide: undefined;
  MyFavorite: undefined;
  SearchPage: undefined;
  /** The text is percent-encoded, as links bring it. */
  SearchResult: { searchText: string };
  CategoryGoodsList: { typeId: number; title: string };
  SelectionProductPage: undefined;
};

/**
 * The keys are taken from ProductRoutes, so that names can't drift apart. The pages with the
 * user's own samples and favourites go through forUser; the others are given as they are.
 */
export const productRoutes: RouteMap<keyof ProductRoutes> = {
  ProductDetailPage: () => ProductDetailPage,
  SampleRequestsPage: forUser(() => SampleRequestsPage),
  SampleRequestPage: forUser(() => SampleRequestPage),
  PopularPage: () => PopularPage,
  SampleRulePage: () => SampleRulePage,
  ShowcaseGuide: () => ShowcaseGuide,
  MyFavorite: forUser(() => MyFavorite),
  SearchPage: () => SearchPage,
  SearchResult: () => SearchResult,
  CategoryGoodsList: () => CategoryGoodsList,
  SelectionProductPage: () => SelectionProductPage,
};

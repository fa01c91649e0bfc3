import { PlainPage } from '@/app/navigation/PlainPage';
import type { RouteMap } from '@/app/navigation/Routes';
import { HomePage } from './HomePage';
import { BlackBarFullScreen } from './tutorial/BlackBarFullScreen';

export type HomeRoutes = {
  /** A main page. */
  home: undefined;
  CelebrityList: { index?: number } | undefined;
  BlackBarFullScreen: { width?: number; height?: number; imgType?: number } | undefined;
  HotProductListPage: undefined;
  TalentSquarePage: undefined;
};

export const homeRoutes: RouteMap<keyof HomeRoutes> = {
  home: () => HomePage,
  CelebrityList: () => PlainPage,
  BlackBarFullScreen: () => BlackBarFullScreen,
  HotProductListPage: () => PlainPage,
  TalentSquarePage: () => PlainPage,
};

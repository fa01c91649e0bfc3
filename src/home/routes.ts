/*
 * Names the pages of the home area with the parameters they take, and maps each name to a function
 * that gives its component.
 */
import type { RouteMap } from '@/app/navigation/Routes';
import { CelebrityListPage } from './creators/CelebrityListPage';
import { TalentSquarePage } from './creators/TalentSquarePage';
import { HomePage } from './HomePage';
import { HotListPage } from './ranking/HotListPage';
import { TutorialPicturePage } from './tutorial/TutorialPicturePage';

export type HomeRoutes = {
  /** A main page. */
  home: undefined;
  /**
   * The undefined in the union lets callers open the page without parameters.
   */
  CelebrityListPage: { index?: number } | undefined;
  TutorialPicturePage: { width?: number; height?: number; imgType?: number } | undefined;
  HotListPage: undefined;
  TalentSquarePage: undefined;
};

/**
 * Typed by the keys of HomeRoutes, so a route must be added in both places to compile.
 */
export const homeRoutes: RouteMap<keyof HomeRoutes> = {
  home: () => HomePage,
  CelebrityListPage: () => CelebrityListPage,
  TutorialPicturePage: () => TutorialPicturePage,
  HotListPage: () => HotListPage,
  TalentSquarePage: () => TalentSquarePage,
};

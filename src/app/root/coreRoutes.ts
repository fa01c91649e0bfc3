/*
 * Ties each page name to the parameters it takes and to a function that returns its component. The
 * types serve whoever navigates, the two maps whoever builds the navigator, and both go by the
 * same names. The developers' pages stand apart, so that their map can be empty without touching
 * the rest.
 */
import { DebugPage } from '@/app/debug/DebugPage';
import { TestWebViewPage } from '@/app/debug/TestWebViewPage';
import type { RouteMap, TabName } from '@/app/navigation/Routes';
import { CommonWebviewPage } from '@/app/web/CommonWebviewPage';
import { WebViewPage } from '@/app/web/WebViewPage';
import { MediaViewerPage } from '@/ui/media/MediaViewerPage';
import { PreViewImagesPage } from '@/ui/media/PreViewImagesPage';
import { RulePage, type RulePageParams } from '@/ui/rules/RulePage';
import { GuidePage } from './guide/GuidePage';
import { MyTab } from './tabs/MyTab';

/** The pages that belong to no feature. */
export type CoreRoutes = {
  GuidePage: undefined;
  /** The bar with the main pages. */
  tab: { screen?: TabName } | undefined;

  /** Any address, as it is. */
  WebViewPage: { url: string; title?: string };
  CommonWebviewPage: { url: string; title?: string };

  MediaViewerPage: { url: string; isVideo?: boolean; notDownload?: boolean };
  PreViewImagesPage: { imageUrls: { url: string }[]; index?: number };

  RulePage: RulePageParams;
};

/** The pages for developers, which a release doesn't have. */
export type DeveloperRoutes = { DebugPage: undefined; TestWebViewPage: undefined };

/**
 * Each value returns the component instead of being it. The imported name is thus read when the
 * page is asked for, not while this module loads, and an import cycle through a page leaves no
 * undefined entry here.
 */
export const coreRoutes: RouteMap<keyof CoreRoutes> = {
  GuidePage: () => GuidePage,
  tab: () => MyTab,
  WebViewPage: () => WebViewPage,
  CommonWebviewPage: () => CommonWebviewPage,
  MediaViewerPage: () => MediaViewerPage,
  PreViewImagesPage: () => PreViewImagesPage,
  RulePage: () => RulePage,
};

/**
 * The choice is made once, as the module loads. Only the exact text 'release' empties the map; an
 * unset variable keeps both pages. Because of `Partial`, a reader of an entry must reckon with
 * undefined.
 */
export const developerRoutes: Partial<RouteMap<keyof DeveloperRoutes>> =
  process.env.EXPO_PUBLIC_PROFILE === 'release'
    ? {}
    : {
        DebugPage: () => DebugPage,
        TestWebViewPage: () => TestWebViewPage,
      };

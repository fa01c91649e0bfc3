import { PlainPage } from '@/app/navigation/PlainPage';
import type { RouteMap } from '@/app/navigation/Routes';

/** The pages that belong to no feature. */
export type CoreRoutes = {
  GuidePage: undefined;
  tab: undefined;

  /** Any address, as it is. */
  WebView: { url: string; title?: string };
  /** A page of the admin host for the signed-in user. Its address comes percent-encoded. */
  MsgWebViewPage: { url: string; title?: string };
  CommonWebviewPage: { url: string; title?: string };

  Video: { url: string; isVideo?: boolean; notDownload?: boolean };
  PreViewImagesPage: { imageUrls: { url: string }[]; index?: number };

  RulePage: { title: string; ruleList: string[] };
  RuleWithMapPage: {
    title: string;
    ruleList: { name?: string; value?: string; arr?: string[] }[];
    bottomText?: string;
    showRuleIndex?: boolean;
  };

  DebugPage: undefined;
  TestPage: undefined;
};

export const coreRoutes: RouteMap<keyof CoreRoutes> = {
  GuidePage: () => PlainPage,
  tab: () => PlainPage,
  WebView: () => PlainPage,
  MsgWebViewPage: () => PlainPage,
  CommonWebviewPage: () => PlainPage,
  Video: () => PlainPage,
  PreViewImagesPage: () => PlainPage,
  RulePage: () => PlainPage,
  RuleWithMapPage: () => PlainPage,
  DebugPage: () => PlainPage,
  TestPage: () => PlainPage,
};

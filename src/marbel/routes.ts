/*
 * Declares the Marbel pages twice over: `MarbelRoutes` gives the params each one takes, and
 * `marbelRoutes` gives its component. The table is typed by the keys of the first, so a page has
 * to be added to both under the same name.
 */
import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import type { LowerUserInfo } from '@/team/records';
import { MarbelHomePage } from './home/MarbelHomePage';
import { TollanProTeamPage } from './home/TollanProTeamPage';
import { MarbelIntroductionPage } from './introduction/MarbelIntroductionPage';
import { MarbelMemberPage } from './member/MarbelMemberPage';
import { ExclusiveProductsPage } from './products/ExclusiveProductsPage';
import { SharesPage } from './shares/SharesPage';

export type MarbelRoutes = {
  MarbelHomePage: undefined;
  /**
   * Where `undefined` is allowed, the page can be opened without params and has to cope with that.
   */
  TollanProTeamPage: { tollanData: LowerUserInfo } | undefined;
  SharesPage: undefined;
  /** `showQuitTeam`: the user can remove the member. */
  MarbelMemberPage: { item: LowerUserInfo; showQuitTeam?: boolean; showWhatsApp?: boolean } | undefined;
  ExclusiveProductsPage: { isBoss?: boolean } | undefined;
  MarbelIntroductionPage: { isBoss?: boolean } | undefined;
};

export const marbelRoutes: RouteMap<keyof MarbelRoutes> = {
  MarbelHomePage: forUser(() => MarbelHomePage),
  TollanProTeamPage: forUser(() => TollanProTeamPage),
  SharesPage: forUser(() => SharesPage),
  MarbelMemberPage: forUser(() => MarbelMemberPage),
  ExclusiveProductsPage: forUser(() => ExclusiveProductsPage),
  // The one entry that isn't wrapped in `forUser`.
  MarbelIntroductionPage: () => MarbelIntroductionPage,
};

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
  MarbelPage: undefined;
  MarbelOfTollanPage: { tollanData: LowerUserInfo } | undefined;
  CommissionSharePage: undefined;
  /** `showQuitTeam`: the user can remove the member. */
  MarbelMemberDetailPage: { item: LowerUserInfo; showQuitTeam?: boolean; showWhatsApp?: boolean } | undefined;
  HeadOfSalesPage: { isBoss?: boolean } | undefined;
  MarbelIntroductionPage: { isBoss?: boolean } | undefined;
};

export const marbelRoutes: RouteMap<keyof MarbelRoutes> = {
  MarbelPage: forUser(() => MarbelHomePage),
  MarbelOfTollanPage: forUser(() => TollanProTeamPage),
  CommissionSharePage: forUser(() => SharesPage),
  MarbelMemberDetailPage: forUser(() => MarbelMemberPage),
  HeadOfSalesPage: forUser(() => ExclusiveProductsPage),
  MarbelIntroductionPage: () => MarbelIntroductionPage,
};

import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import type { LowerUserInfo } from '@/team/records';
import { MarbelMemberPage } from './member/MarbelMemberPage';
import { ExclusiveProductsPage } from './products/ExclusiveProductsPage';
import { SharesPage } from './shares/SharesPage';

export type MarbelRoutes = {
  MarbelPage: undefined;
  MarbelOfTollanPage: AnyParams;
  CommissionSharePage: undefined;
  /** `showQuitTeam`: the user can remove the member. */
  MarbelMemberDetailPage: { item: LowerUserInfo; showQuitTeam?: boolean; showWhatsApp?: boolean } | undefined;
  HeadOfSalesPage: { isBoss?: boolean } | undefined;
  MarbelIntroductionPage: { isBoss?: boolean } | undefined;
};

export const marbelRoutes: RouteMap<keyof MarbelRoutes> = {
  MarbelPage: () => PlainPage,
  MarbelOfTollanPage: () => PlainPage,
  CommissionSharePage: forUser(() => SharesPage),
  MarbelMemberDetailPage: forUser(() => MarbelMemberPage),
  HeadOfSalesPage: forUser(() => ExclusiveProductsPage),
  MarbelIntroductionPage: () => PlainPage,
};

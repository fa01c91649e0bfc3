import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';

export type MarbelRoutes = {
  MarbelPage: undefined;
  MarbelOfTollanPage: AnyParams;
  CommissionSharePage: undefined;
  MarbelMemberDetailPage: AnyParams;
  HeadOfSalesPage: { isBoss?: boolean } | undefined;
  MarbelIntroductionPage: { isBoss?: boolean } | undefined;
};

export const marbelRoutes: RouteMap<keyof MarbelRoutes> = {
  MarbelPage: () => PlainPage,
  MarbelOfTollanPage: () => PlainPage,
  CommissionSharePage: () => PlainPage,
  MarbelMemberDetailPage: () => PlainPage,
  HeadOfSalesPage: () => PlainPage,
  MarbelIntroductionPage: () => PlainPage,
};

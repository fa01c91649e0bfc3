/*
 * Names the interlock pages twice under the same keys: once with the parameters that each takes,
 * once with the component that shows it.
 */
import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { MutualFollowPage } from './follow/MutualFollowPage';
import { TopUpPage } from './topup/TopUpPage';

export type InterlockRoutes = {
  MutualFollowPage: undefined;
  RedeemFansPage: undefined;
  RechargeCoinPage: undefined;
  CoinRecordListPage: undefined;
  RechargeRecordListPage: AnyParams;
  RechargeRecordDetailPage: { data: object };
  MyFollowPage: AnyParams;
  FollowRulePage: undefined;
};

/**
 * Each component is given by a function and read only when that is called, so a page that imports
 * the routes in a circle does no harm while modules load.
 */
export const interlockRoutes: RouteMap<keyof InterlockRoutes> = {
  MutualFollowPage: () => MutualFollowPage,
  RedeemFansPage: () => PlainPage,
  RechargeCoinPage: forUser(() => TopUpPage),
  CoinRecordListPage: () => PlainPage,
  RechargeRecordListPage: () => PlainPage,
  RechargeRecordDetailPage: () => PlainPage,
  MyFollowPage: () => PlainPage,
  FollowRulePage: () => PlainPage,
};

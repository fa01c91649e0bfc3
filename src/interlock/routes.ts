import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { MutualFollowPage } from './follow/MutualFollowPage';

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

export const interlockRoutes: RouteMap<keyof InterlockRoutes> = {
  MutualFollowPage: () => MutualFollowPage,
  RedeemFansPage: () => PlainPage,
  RechargeCoinPage: () => PlainPage,
  CoinRecordListPage: () => PlainPage,
  RechargeRecordListPage: () => PlainPage,
  RechargeRecordDetailPage: () => PlainPage,
  MyFollowPage: () => PlainPage,
  FollowRulePage: () => PlainPage,
};

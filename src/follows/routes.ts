import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { CoinLedgerPage } from './coins/CoinLedgerPage';
import { ExchangePage } from './coins/ExchangePage';
import { FollowRulesPage } from './coins/FollowRulesPage';
import { MutualFollowPage } from './follow/MutualFollowPage';
import { DeliveredFollowersPage } from './history/DeliveredFollowersPage';
import { FollowerOrdersPage } from './history/FollowerOrdersPage';
import { FollowHistoryPage } from './history/FollowHistoryPage';
import type { FollowingBuyOrder } from './records';
import { TopUpPage } from './topup/TopUpPage';

export type FollowRoutes = {
  MutualFollowPage: undefined;
  RedeemFansPage: undefined;
  RechargeCoinPage: undefined;
  CoinRecordListPage: undefined;
  RechargeRecordListPage: undefined;
  RechargeRecordDetailPage: { data: FollowingBuyOrder };
  MyFollowPage: undefined;
  FollowRulePage: undefined;
};

export const followRoutes: RouteMap<keyof FollowRoutes> = {
  MutualFollowPage: () => MutualFollowPage,
  RedeemFansPage: forUser(() => ExchangePage),
  RechargeCoinPage: forUser(() => TopUpPage),
  CoinRecordListPage: forUser(() => CoinLedgerPage),
  RechargeRecordListPage: forUser(() => FollowerOrdersPage),
  RechargeRecordDetailPage: forUser(() => DeliveredFollowersPage),
  MyFollowPage: forUser(() => FollowHistoryPage),
  FollowRulePage: () => FollowRulesPage,
};

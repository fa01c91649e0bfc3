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
  ExchangePage: undefined;
  TopUpPage: undefined;
  CoinLedgerPage: undefined;
  FollowerOrdersPage: undefined;
  DeliveredFollowersPage: { data: FollowingBuyOrder };
  FollowHistoryPage: undefined;
  FollowRulesPage: undefined;
};

export const followRoutes: RouteMap<keyof FollowRoutes> = {
  MutualFollowPage: () => MutualFollowPage,
  ExchangePage: forUser(() => ExchangePage),
  TopUpPage: forUser(() => TopUpPage),
  CoinLedgerPage: forUser(() => CoinLedgerPage),
  FollowerOrdersPage: forUser(() => FollowerOrdersPage),
  DeliveredFollowersPage: forUser(() => DeliveredFollowersPage),
  FollowHistoryPage: forUser(() => FollowHistoryPage),
  FollowRulesPage: () => FollowRulesPage,
};

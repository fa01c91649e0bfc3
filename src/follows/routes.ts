/*
 * Ties the names of the follow pages to the parameters that they take and to their components. The
 * rules and the mutual follows are plain routes, while the others are wrapped in forUser. Each
 * component is given by a function, so it is read when that is called, not while the map is built.
 */
import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { FollowRulesPage } from './earn/FollowRulesPage';
import { MutualFollowPage } from './earn/MutualFollowPage';
import { DeliveredFollowersPage } from './history/DeliveredFollowersPage';
import { FollowerOrdersPage } from './history/FollowerOrdersPage';
import { FollowHistoryPage } from './history/FollowHistoryPage';
import { CoinLedgerPage } from './ledger/CoinLedgerPage';
import type { FollowingBuyOrder } from './records';
import { ExchangePage } from './spend/ExchangePage';
import { TopUpPage } from './topup/TopUpPage';

/**
 * Only the delivered followers need a parameter: the order itself, as FollowerOrderCard passes it,
 * not just its id.
 */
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

/**
 * Its keys come from FollowRoutes, so a new page belongs in both.
 */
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

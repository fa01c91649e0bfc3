/*
 * Names the income pages with the parameters that each takes, and maps each name to a function
 * that returns its component.
 */
import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { CommissionDataPage } from './data/CommissionDataPage';
import { IncomeGuidePage } from './guide/IncomeGuidePage';
import { AffiliateOrdersPage } from './orders/AffiliateOrdersPage';
import { IncomePage } from './tab/IncomePage';

export type IncomeRoutes = {
  /** A main page. */
  income: undefined;
  /**
   * The same component as `income`, but under this name it draws a titled `NavBar` instead of the
   * bare strip below the status bar.
   */
  IncomePage: undefined;
  CommissionDataPage: { tabRef?: 'tab1' | 'tab2' | 'tab3' } | undefined;
  IncomeGuidePage: undefined;
  /** `index`: a tab. `tabTypeIndex` 1: a Marbel's team's orders. */
  AffiliateOrdersPage: { index?: number; tabTypeIndex?: number } | undefined;
};

export const incomeRoutes: RouteMap<keyof IncomeRoutes> = {
  income: forUser(() => IncomePage),
  IncomePage: forUser(() => IncomePage),
  CommissionDataPage: forUser(() => CommissionDataPage),
  // Not wrapped in `forUser`, unlike the other entries.
  IncomeGuidePage: () => IncomeGuidePage,
  AffiliateOrdersPage: forUser(() => AffiliateOrdersPage),
};

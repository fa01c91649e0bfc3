/*
 * Names the campaign pages, the parameters that each takes and the component that each opens. The
 * keys of the table are typed by the parameter list, so a new page belongs in both.
 */
import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { CampaignPage } from './detail/CampaignPage';
import { CampaignProductPage } from './detail/CampaignProductPage';
import { CampaignRulesPage } from './detail/CampaignRulesPage';
import { CampaignListPage } from './list/CampaignListPage';
import { MyCampaignsPage } from './mine/MyCampaignsPage';
import type { TaskGoods } from './records';

export type CampaignRoutes = {
  MyCampaignsPage: undefined;
  CampaignPage: { id: number };
  /** A product of the campaign's own. */
  CampaignProductPage: { data: TaskGoods };
  CampaignRulesPage: undefined;
  /** The tab that it begins with: 0 open campaigns, 1 announced ones. */
  CampaignListPage: { tabIndex?: number } | undefined;
};

/**
 * Each entry is a function, so a component is looked up only when that function is called.
 */
export const campaignRoutes: RouteMap<keyof CampaignRoutes> = {
  MyCampaignsPage: forUser(() => MyCampaignsPage),
  CampaignPage: () => CampaignPage,
  CampaignProductPage: () => CampaignProductPage,
  CampaignRulesPage: () => CampaignRulesPage,
  CampaignListPage: () => CampaignListPage,
};

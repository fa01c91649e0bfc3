/*
 * Names the mission pages with the params each takes, and leads every name to `PlainPage` through
 * a function, which reads the import only when called.
 */
import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';

export type MissionRoutes = {
  MyTaskListPage: undefined;
  DetailCampaignPage: { id: number };
  RincianProdukPage: AnyParams;
  TaskRulePage: undefined;
  CompaignPage: { tabIndex?: number } | undefined;
};

export const missionRoutes: RouteMap<keyof MissionRoutes> = {
  MyTaskListPage: () => PlainPage,
  DetailCampaignPage: () => PlainPage,
  RincianProdukPage: () => PlainPage,
  TaskRulePage: () => PlainPage,
  CompaignPage: () => PlainPage,
};

import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { AIProductListPage } from './tab/AIProductListPage';
import { AIToolsPage } from './tab/AIToolsPage';

export type AIToolsRoutes = {
  /** A main page. */
  aiTools: undefined;
  BeginDiagnosisPage: undefined;
  DiagnosisingPage: AnyParams;
  CheckResultPage: { data: object };
  AIToolsPage: undefined;
  CategoryInfoPage: undefined;
  EditCategoryPage: { data: object };
  AIProductListPage: undefined;
  ExplosiveProduct: undefined;
  EditExplosive: { isAdd?: boolean; come?: 'tab'; data?: object } | undefined;
  ExplosiveProductList: { data: object };
};

export const aiToolsRoutes: RouteMap<keyof AIToolsRoutes> = {
  aiTools: forUser(() => AIToolsPage),
  BeginDiagnosisPage: () => PlainPage,
  DiagnosisingPage: () => PlainPage,
  CheckResultPage: () => PlainPage,
  AIToolsPage: forUser(() => AIToolsPage),
  CategoryInfoPage: () => PlainPage,
  EditCategoryPage: () => PlainPage,
  AIProductListPage: () => AIProductListPage,
  ExplosiveProduct: () => PlainPage,
  EditExplosive: () => PlainPage,
  ExplosiveProductList: () => PlainPage,
};

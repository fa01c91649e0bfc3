import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';

export type AIToolsRoutes = {
  /** A main page. */
  aiTools: undefined;
  BeginDiagnosisPage: undefined;
  DiagnosisingPage: AnyParams;
  CheckResultPage: { data: object };
  AIToolsPage: undefined;
  CategoryInfoPage: AnyParams;
  EditCategoryPage: { data: object };
  AIProductListPage: undefined;
  ExplosiveProduct: undefined;
  EditExplosive: { isAdd?: boolean; come?: 'tab'; data?: object } | undefined;
  ExplosiveProductList: { data: object };
};

export const aiToolsRoutes: RouteMap<keyof AIToolsRoutes> = {
  aiTools: forUser(() => PlainPage),
  BeginDiagnosisPage: () => PlainPage,
  DiagnosisingPage: () => PlainPage,
  CheckResultPage: () => PlainPage,
  AIToolsPage: () => PlainPage,
  CategoryInfoPage: () => PlainPage,
  EditCategoryPage: () => PlainPage,
  AIProductListPage: () => PlainPage,
  ExplosiveProduct: () => PlainPage,
  EditExplosive: () => PlainPage,
  ExplosiveProductList: () => PlainPage,
};

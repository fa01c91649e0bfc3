import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { CategoriesPage } from './categories/CategoriesPage';
import { EditCategoryPage } from './categories/EditCategoryPage';
import { DiagnosisResultPage } from './diagnosis/DiagnosisResultPage';
import { DiagnosisRunPage } from './diagnosis/DiagnosisRunPage';
import { DiagnosisStartPage } from './diagnosis/DiagnosisStartPage';
import type { CheckResult } from './diagnosis/records';
import { EditMonitorPage } from './monitors/EditMonitorPage';
import { FoundProductsPage } from './monitors/FoundProductsPage';
import { MonitorsPage } from './monitors/MonitorsPage';
import type { ProductMonitor, SelectedCategory } from './records';
import { AIProductListPage } from './tab/AIProductListPage';
import { AIToolsPage } from './tab/AIToolsPage';

export type AIToolsRoutes = {
  /** A main page. */
  aiTools: undefined;
  BeginDiagnosisPage: undefined;
  DiagnosisingPage: undefined;
  CheckResultPage: { data: CheckResult };
  AIToolsPage: undefined;
  CategoryInfoPage: undefined;
  EditCategoryPage: { data: SelectedCategory };
  AIProductListPage: undefined;
  ExplosiveProduct: undefined;
  EditExplosive: { isAdd?: boolean; come?: 'tab'; data?: ProductMonitor } | undefined;
  ExplosiveProductList: { data: ProductMonitor };
};

export const aiToolsRoutes: RouteMap<keyof AIToolsRoutes> = {
  aiTools: forUser(() => AIToolsPage),
  BeginDiagnosisPage: forUser(() => DiagnosisStartPage),
  DiagnosisingPage: forUser(() => DiagnosisRunPage),
  CheckResultPage: forUser(() => DiagnosisResultPage),
  AIToolsPage: forUser(() => AIToolsPage),
  CategoryInfoPage: forUser(() => CategoriesPage),
  EditCategoryPage: forUser(() => EditCategoryPage),
  AIProductListPage: () => AIProductListPage,
  ExplosiveProduct: forUser(() => MonitorsPage),
  EditExplosive: forUser(() => EditMonitorPage),
  ExplosiveProductList: forUser(() => FoundProductsPage),
};

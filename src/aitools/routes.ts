/*
 * Ties the name of each AI tools page to the parameters that it takes and to its component. The
 * map is keyed by the names in AIToolsRoutes, so a new page needs an entry in both. Two names lead
 * to AIToolsPage, which looks at its route's name to tell whether it stands as a main page.
 */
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
  DiagnosisStartPage: undefined;
  DiagnosisRunPage: undefined;
  DiagnosisResultPage: { data: CheckResult };
  AIToolsPage: undefined;
  CategoriesPage: undefined;
  EditCategoryPage: { data: SelectedCategory };
  AIProductListPage: undefined;
  MonitorsPage: undefined;
  /**
   * All of it may be left out. For a new monitor, addMonitor sends isAdd and, from the card on the
   * tools page, come as 'tab'.
   */
  EditMonitorPage: { isAdd?: boolean; come?: 'tab'; data?: ProductMonitor } | undefined;
  FoundProductsPage: { data: ProductMonitor };
};

/**
 * The components are handed over inside functions, so an imported page is read only when its
 * function is called.
 */
export const aiToolsRoutes: RouteMap<keyof AIToolsRoutes> = {
  aiTools: forUser(() => AIToolsPage),
  DiagnosisStartPage: forUser(() => DiagnosisStartPage),
  DiagnosisRunPage: forUser(() => DiagnosisRunPage),
  DiagnosisResultPage: forUser(() => DiagnosisResultPage),
  AIToolsPage: forUser(() => AIToolsPage),
  CategoriesPage: forUser(() => CategoriesPage),
  EditCategoryPage: forUser(() => EditCategoryPage),
  // Unlike the other entries, this one isn't wrapped in forUser.
  AIProductListPage: () => AIProductListPage,
  MonitorsPage: forUser(() => MonitorsPage),
  EditMonitorPage: forUser(() => EditMonitorPage),
  FoundProductsPage: forUser(() => FoundProductsPage),
};

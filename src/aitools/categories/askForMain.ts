import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { Loading } from '@/ui/loading/Loading';
import { isUncovered } from '@/ui/overlays/isUncovered';
import { Toast } from '@/ui/overlays/Toast';
import { categories } from './categories';

/** All categories, for a sheet that offers them. Without them no sheet opens, nor once the user has gone on to something else. */
export async function askForMain(page: Page) {
  const store = categories();
  if (!store.mainCategory && !(await Loading.during(store.loadMain()))) {
    Toast.info(I18n.t('component.loadFailed'));
    return;
  }
  return isUncovered(page) ? store.mainCategory : undefined;
}

import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { categories } from './categories';

/** All categories, for a sheet that offers them. Without them, or once the page is left, no sheet opens. */
export async function askForMain(page: Page) {
  const store = categories();
  if (!store.mainCategory && !(await LoadingToast.during(store.loadMain()))) {
    Toast.info(I18n.t('component.loadFailed'));
    return;
  }
  return page.isFocused() ? store.mainCategory : undefined;
}

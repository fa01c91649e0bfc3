/*
 * Hands the main categories to a sheet, at once if the store has them, otherwise after loading. An
 * empty list still opens the sheet, since only a missing one is falsy.
 */
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { Toast } from '@/ui/overlays/Toast';
import type { MainCategory } from '../records';
import { categories } from './categories';

/** Opens a sheet that offers all categories. Without them none opens. */
export function askForMain(page: Page, openSheet: (all: MainCategory[]) => void) {
  const store = categories();
  const open = () => {
    if (store.mainCategory) openSheet(store.mainCategory);
    else Toast.info(I18n.t('component.loadFailed'));
  };
  if (store.mainCategory) open();
  else askFirst(page, store.loadMain(), open);
}

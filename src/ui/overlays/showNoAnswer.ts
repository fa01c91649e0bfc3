import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { showAlert } from './AlertSheet';
import { Toast } from './Toast';

/** Says that nobody knows whether a request has arrived. The button leads to where it would show, if the page is still in sight. */
export function showNoAnswer(page: Page, title: string, onPress: () => void) {
  const text = I18n.t('error.mayHaveArrived');
  if (!page.isFocused()) return Toast.info(text);
  showAlert({ title: I18n.t('error.netTimeout'), text, buttons: [{ title, onPress }] });
}

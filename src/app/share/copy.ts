import { I18n } from '@/app/I18n';
import { clipboard } from '@/platform/clipboard';
import { Toast } from '@/ui/overlays/Toast';

/** Puts a text on the clipboard, and says so unless the page says it better. */
export async function copy(text: string, toast = true) {
  await clipboard.write(text);
  if (toast) Toast.info(I18n.t('component.copySuccess'));
}

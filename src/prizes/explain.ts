import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';

/** Tells what a word on a page means. */
export const explain = (name: TextKey, explanation: TextKey) =>
  showAlert({ title: I18n.t(name), text: I18n.t(explanation), buttons: [{ title: I18n.t('ok') }] });

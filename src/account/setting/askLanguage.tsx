import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { Modal } from '@/ui/overlays/Modal';
import { languagesOf } from './choices';

/** Asks for one of the new country's languages, and speaks it from then on. */
export function askLanguage(onChange: () => void) {
  const choices = languagesOf(AppModel.country);
  const change = async (locale: string) => {
    await I18n.changeLocale(locale);
    onChange();
  };
  Modal.show(
    <ChoiceSheet
      title={I18n.t('my.changeLanguage')}
      hideClose
      choices={choices}
      chosen={choices[0].key}
      onConfirm={change}
    />,
    { enableBackgroundTouchClose: false },
  );
}

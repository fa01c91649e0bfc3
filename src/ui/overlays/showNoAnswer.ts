import { I18n } from '@/app/I18n';
import { showAlert } from './AlertSheet';

/** Says that nobody knows whether a request has arrived. The button leads to where it would show. */
export const showNoAnswer = (title: string, onPress: () => void) =>
  showAlert({
    title: I18n.t('error.netTimeout'),
    text: I18n.t('error.mayHaveArrived'),
    buttons: [{ title, onPress }],
  });

import { I18n } from '@/app/I18n';
import { showAlert } from '@/ui/overlays/AlertSheet';

/** Tells who leaves before all required products are in the showcase what that may cost. */
export const askToStay = (onLeave: () => void) =>
  showAlert({
    img: require('@/res/activity/retention.png'),
    title: I18n.t('active.component.attention'),
    text: I18n.t('active.component.attentionDesc'),
    column: true,
    buttons: [
      { title: I18n.t('active.component.insertingProduct') },
      { title: I18n.t('active.component.completed'), onPress: onLeave },
    ],
  });

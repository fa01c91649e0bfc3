import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';
import type { ActivityRoom } from '../records';
import { isDone } from '../roomTasks';
import { tasks } from '../tasks';

/** Asks whether the platform shall find members for the group, or no longer. It does so for who has filled the showcase. */
export function askForMatching(room: ActivityRoom, onAgree: (isRecommend: boolean) => void) {
  if (room.isRecommend) ask('active.detail.turnOffAutoMatch', 'active.detail.agree', () => onAgree(false));
  else if (isDone.showcase(room)) ask('active.detail.turnOnAutoMatch', 'active.detail.agree', () => onAgree(true));
  else ask('active.detail.addToShopTip', 'active.detail.enterNow', () => tasks.showcase.open(room));
}

const ask = (text: TextKey, button: TextKey, onPress: () => void) =>
  showAlert(
    { title: I18n.t('active.detail.warning'), text: I18n.t(text), buttons: [{ title: I18n.t(button), onPress }] },
    { enableBackgroundTouchClose: false },
  );

import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { TextKey } from '@/i18n/Translations';
import { AlertSheet } from '@/ui/overlays/AlertSheet';
import { Modal } from '@/ui/overlays/Modal';

/** Tells a leader that the team is full, and leads to the rules about that. */
export const showLimit = (title: TextKey, text: TextKey) =>
  Modal.show(
    <AlertSheet
      title={I18n.t(title)}
      text={I18n.t(text)}
      buttons={[{ title: I18n.t('team.checkRule'), onPress: () => NavigationService.navigate('MemberLimitPage') }]}
    />,
    { enableBackgroundTouchClose: false },
  );

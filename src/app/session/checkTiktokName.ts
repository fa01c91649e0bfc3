import { NavigationService } from '@/app/navigation/NavigationService';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { I18n } from '../I18n';
import { LoginHelper } from './LoginHelper';
import { UserModel } from './UserModel';

/**
 * Whether the user is signed in and has a TikTok name, without which nothing can be added to a showcase.
 * If not, they are led to what is missing: `if (!checkTiktokName()) return;`
 */
export function checkTiktokName() {
  if (!LoginHelper.checkLogin()) return false;
  if (UserModel.userInfo.tiktok) return true;
  askForTiktokName();
  return false;
}

/** With `leavesPage` the user goes on from the present page, which is of no use without the name, or goes back. */
export const askForTiktokName = (leavesPage = false) =>
  showAlert(
    {
      img: require('@/res/popup/tiktok.png'),
      text: I18n.t('unLoginTitle'),
      buttons: [
        {
          title: I18n.t('unLoginBtn'),
          onPress: () => (leavesPage ? NavigationService.replace : NavigationService.navigate)('BindTiktokNamePage'),
        },
      ],
      onClose: leavesPage ? NavigationService.goBack : undefined,
    },
    { enableBackgroundTouchClose: !leavesPage },
  );

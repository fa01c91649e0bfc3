import { I18n } from '@/app/I18n';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { showAlert } from '@/ui/overlays/AlertSheet';
import type { VerifiedFollow } from '../records';

/** Says why a follow has brought no coin: there was none, or nobody can see whom the user follows. */
export function explainFailure({ type }: VerifiedFollow) {
  if (type === 0)
    showAlert({
      img: require('@/res/my/tiktok/username_diff.png'),
      title: I18n.t('fail'),
      text: I18n.t('interlock.unFollowing'),
      buttons: [{ title: I18n.t('confirm') }],
      hideClose: true,
    });
  else
    showAlert({
      text: I18n.t('interlock.setTiltok'),
      buttons: [{ title: I18n.t('interlock.setTiltokBtn'), onPress: TikTokHelper.openTiktokApp }],
    });
}

/*
 * Picks one reaction to an obstacle: a request for the TikTok name, an alert whose button leads
 * on, or a toast. Each case returns what its helper gives, so none runs into the next.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { askForTiktokName } from '@/app/session/checkTiktokName';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import type { Obstacle } from './EligibilityRun';

/** Tells the user why it isn't known whether they may have a free sample, and what they can do about it. */
export function explainObstacle(obstacle: Obstacle, tryAgain: () => void) {
  switch (obstacle) {
    case 'noTiktokName':
      return askForTiktokName();
    case 'noMarketplace':
      return showAlert({
        img: require('@/res/good/noresult.png'),
        title: I18n.t('opps'),
        text: I18n.t('goods.noActive'),
        buttons: [
          { title: I18n.t('goods.seeHowToActive'), onPress: () => NavigationService.navigate('OpenCreatorPage') },
        ],
      });
    // The one case that uses `tryAgain`. It is handed to the button rather than called, so nothing
    // is repeated until the user presses.
    case 'undecided':
      return showAlert({
        img: require('@/res/good/noresult.png'),
        title: I18n.t('opps'),
        text: I18n.t('goods.unObtained'),
        buttons: [{ title: I18n.t('goods.tryAgain'), onPress: tryAgain }],
      });
    // From here on there is only a toast without a button, so even after 'failed' it is up to the
    // user to start again.
    case 'discontinued':
      return Toast.info(I18n.t('goods.productDerived'));
    case 'outOfStock':
      return Toast.info(I18n.t('goods.unEnoughStock'));
    case 'failed':
      return Toast.info(I18n.t('error.systemErr'));
  }
}

import { NO_ANSWER, type RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { ReplaceablePage } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { ActivityApi } from './ActivityApi';

const NOBODY_TO_FOLLOW = 100200;

const refusals: Record<number, TextKey> = {
  100201: 'active.unavailable',
  109903: 'active.inviteHall.inActive',
  [NO_ANSWER]: 'error.mayHaveArrived', // the ladder shows it
};

/**
 * Opens a room of a level, and gives it. Otherwise says why there is none; users without an inviter find those whom they
 * can join, in the place of the present page. What the page does next it does only while it is still in sight.
 */
export async function startRoom(levelId: number, { navigation, route }: ReplaceablePage) {
  try {
    return await LoadingToast.during(ActivityApi.startRoom({ levelId }));
  } catch (failure) {
    const { code } = failure as RequestFailure;
    if (code === NOBODY_TO_FOLLOW && navigation.isFocused())
      NavigationService.replacePage(route, 'SelectActivityPage', { levelId });
    else Toast.info(I18n.t(refusals[code] ?? 'active.inviteHall.joinFailed'));
  }
}

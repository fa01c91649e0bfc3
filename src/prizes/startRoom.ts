import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { ReplaceablePage } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { enterRoom } from './enterRoom';
import { PrizeApi } from './PrizeApi';

const NOBODY_TO_FOLLOW = 100200;

const refusals: Record<number, TextKey> = {
  100201: 'active.unavailable',
  109903: 'active.inviteHall.inActive',
};

/**
 * Starts a room of a level, and says whether there is one now. Users without an inviter find those whom they can join,
 * in the place of the present page.
 */
export const startRoom = (levelId: number, { navigation, route }: ReplaceablePage, open: (roomId: number) => void) =>
  enterRoom(navigation, {
    levelId,
    content: `level ${levelId}`,
    open,
    send: () => PrizeApi.startRoom({ levelId }),
    refusal: ({ code }) => {
      if (code !== NOBODY_TO_FOLLOW || !navigation.isFocused())
        return I18n.t(refusals[code] ?? 'active.inviteHall.joinFailed');
      NavigationService.replacePage(route, 'RoomsToJoinPage', { levelId });
    },
  });

import { EMPTY_ANSWER, failureOf } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { ReplaceablePage } from '@/app/navigation/Routes';
import type { Remembered } from '@/app/requests/Remembered';
import { Toast } from '@/ui/overlays/Toast';
import { leaveForLadder } from './leaveForLadder';
import type { RoomData } from './rememberRoom';

/**
 * Brings the room of a task's page up to date, and gives it as well as it is known. Where there is none, the ladder takes
 * the page's place.
 */
export async function refreshRoom(room: Remembered<RoomData>, page: ReplaceablePage) {
  try {
    await room.load();
  } catch (failure) {
    if (failureOf(failure).code === EMPTY_ANSWER && page.navigation.isFocused()) {
      Toast.info(I18n.t('active.unavailable'));
      leaveForLadder(page, 0);
    }
    if (!room.data) throw failure;
  }
  return room.data?.room;
}

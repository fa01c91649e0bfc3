import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { ReplaceablePage } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { loadParts } from '@/app/requests/loadParts';
import type { Remembered } from '@/app/requests/Remembered';
import { Colors } from '@/ui/Colors';
import { CardModal } from '@/ui/overlays/CardModal';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { Text } from '@/ui/Text';
import type { ActivityLevel } from '../records';
import { startRoom } from '../startRoom';
import { findInviter } from './findInviter';
import { isStillOpen } from './isStillOpen';
import type { LadderEntry } from './ladder';

type Ladder = Remembered<LadderEntry[]>;

/**
 * Leads into a level: to the user's room of it, or to a new one. Otherwise says what stands against it. The phone may
 * have kept the ladder of yesterday, so only the server's word closes a level.
 */
export function playLevel({ level, room, locked }: LadderEntry, page: ReplaceablePage, ladder: Ladder) {
  if (room) return NavigationService.navigate('RoomPage', { roomId: room.id });
  if (!locked) return startLevel(level, page, ladder);
  askFirst(page.navigation, ladder.load(), (levels) => {
    const entry = levels?.find((entry) => entry.level.id === level.id);
    if (!entry) Toast.info(I18n.t(levels ? 'active.unavailable' : 'error.systemErr'));
    else if (!entry.locked) playLevel(entry, page, ladder);
    else if (entry.locked === 'for now') PageOverlay.show(<LockedCard />, { isCenter: true });
  });
}

/** Whoever was invited to the ladder opens a room. The others look for somebody whom they can join. */
function startLevel(level: ActivityLevel, page: ReplaceablePage, ladder: Ladder) {
  const { navigation } = page;
  askFirst(navigation, Promise.all([isStillOpen(level), findInviter()]), (answers) => {
    if (!answers) return Toast.info(I18n.t('error.systemErr'));
    const [isOpen, inviter] = answers;
    if (!isOpen) {
      Toast.info(I18n.t('active.unavailable'));
      return loadParts(navigation, ladder);
    }
    if (!inviter) return NavigationService.navigate('RoomsToJoinPage', { levelId: level.id });

    const { upperUserHead: userHead, upperTiktokUserName: tiktokUserName } = inviter;
    return startRoom(level.id, page, (roomId) =>
      NavigationService.navigate('RoomPage', { roomId, uppderUser: { userHead, tiktokUserName } }),
    );
  });
}

const LockedCard = () => (
  <CardModal picture={require('@/res/activity/unlock.png')} title={I18n.t('component.oops')}>
    <Text style={styles.text}>{I18n.t('active.component.unFinished')}</Text>
  </CardModal>
);

const styles = StyleSheet.create({
  text: { marginTop: 8, lineHeight: 20, textAlign: 'center', color: Colors.gray_666 },
});

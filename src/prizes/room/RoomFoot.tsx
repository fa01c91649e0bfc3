import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { PageFoot } from '@/ui/PageFoot';
import { RoomStatus } from '../records';
import type { RoomData } from '../rememberRoom';

/** What comes after the room, once there is no more to do in it. */
export function RoomFoot({ data, onPlayAgain }: { data?: RoomData; onPlayAgain: () => void }) {
  if (!data || data.room.status === RoomStatus.running) return null;
  const { room, mayPlayAgain } = data;
  const openLadder = () => NavigationService.navigate('LadderPage');
  if (room.status === RoomStatus.done)
    return (
      <PageFoot style={styles.foot}>
        <MainButton title={I18n.t('active.detail.nextActive')} onPress={openLadder} />
      </PageFoot>
    );
  // Who has won goes on to something new, who has lost tries again
  const isLost = room.status === RoomStatus.lost;
  const again = <MainButton title={I18n.t('active.detail.joinAgain')} outlined={!isLost} onPress={onPlayAgain} />;
  return (
    <PageFoot style={styles.foot}>
      {!isLost && mayPlayAgain && again}
      <MainButton title={I18n.t('active.detail.otherActive')} outlined={isLost} onPress={openLadder} />
      {isLost && mayPlayAgain && again}
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  foot: { gap: 8, backgroundColor: Colors.white },
});

/*
 * Draws the dialog for one obstacle: a line about the campaign, the inviter with a title where the
 * obstacle has one, the explanation and a button. The obstacle picks title, text and button label.
 * No state is kept here: the button reports through onGoOn, the cross through onClose, and the
 * caller decides what follows.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { atName } from '@/app/tools/texts';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { CloseCross } from '@/ui/overlays/CloseCross';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityRoom } from '../records';
import { type Obstacle, obstacleText } from './obstacles';

type Props = {
  obstacle: Obstacle;
  /** The one that the invitation comes from. */
  room: ActivityRoom;
  /** Who has invited the user before. */
  inviter?: string;
  /**
   * Has to fit the button's label. RoomInvitationPage chooses its handler by the same test for
   * 'inActive', so a change to one needs the other.
   */
  onGoOn: () => void;
  /**
   * RoomInvitationPage passes its _load here, so closing the dialog fetches the room and the
   * ladder again.
   */
  onClose: () => void;
};

/** Says why an invitation can't be followed, and leads on. */
export function ObstacleCard({ obstacle, room, inviter, onGoOn, onClose }: Props) {
  // Also decides about the inviter: for an obstacle without a title, picture and name are left out
  // along with it. As the table is Partial, the compiler doesn't ask for a title when an obstacle
  // is added.
  const title = titles[obstacle];
  const button = obstacle === 'inActive' ? 'active.inviteHall.lookMyActive' : 'active.inviteHall.moreActive';
  return (
    <View style={styles.dialog} role="dialog" aria-modal>
      <View style={[Styles.dialog, styles.card]}>
        <View style={styles.head}>
          <Image source={require('@/res/good/tiktok.png')} />
          <Text style={styles.campaign}>{I18n.t('active.component.inviteTitle')}</Text>
        </View>
        {title && (
          <>
            <Avatar head={room.userHead} />
            <Text style={styles.name}>{atName(room.tiktokUserName)}</Text>
            <Text style={styles.title}>{I18n.t(title)}</Text>
          </>
        )}
        <Text style={styles.text}>{obstacleText(obstacle, inviter)}</Text>
        <SheetButton title={I18n.t(button)} style={styles.button} onPress={onGoOn} />
      </View>
      <CloseCross onClose={onClose} />
    </View>
  );
}

/** The others are no matter of the inviter's, who isn't shown then. */
const titles: Partial<Record<Obstacle, TextKey>> = {
  expiredDesc: 'active.inviteHall.expired',
  isEnd: 'active.inviteHall.expired',
  isWithdraw: 'active.inviteHall.expired',
  inHigherActive: 'active.inviteHall.opps',
  inActive: 'active.inviteHall.opps',
  isFull: 'active.inviteHall.opps',
};

/**
 * The card centres its children, so the button needs alignSelf 'stretch' to fill the width. In the
 * markup card comes after the shared Styles.dialog and wins where both set the same property.
 */
const styles = StyleSheet.create({
  dialog: { width: '100%', alignItems: 'center' },
  card: { alignItems: 'center', gap: 8, padding: 16 },
  head: { ...Styles.row, gap: 6, marginBottom: 8 },
  campaign: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_808080 },
  name: { fontWeight: '500' },
  title: { ...Styles.size_18, marginTop: 8, fontWeight: '700', textAlign: 'center' },
  text: { lineHeight: 20, textAlign: 'center', color: Colors.gray_666 },
  button: { alignSelf: 'stretch', marginTop: 12 },
});

/*
 * Wraps a leader's profile in a card with a TikTok button and a button for asking to join. The
 * TikTok button appears only when the leader has a `tiktokId`. A leader already asked gets a
 * disabled button saying so, whatever `isBlocked` says.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { PillButton } from '@/ui/buttons/PillButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { LeaderProfile } from '../leader/LeaderProfile';
import type { UpperUserInfo } from '../records';

type Props = {
  leader: UpperUserInfo;
  /** Whether the user can't ask anybody now. */
  isBlocked: boolean;
  /**
   * A blocked card only looks faint: `onJoin` is still handed to its button, so the caller has to
   * handle the blocked case there.
   */
  onJoin: () => void;
};

/** A leader whom the user can ask, or has asked, to take them in. */
export const LeaderCard = ({ leader, leader: { tiktokId }, isBlocked, onJoin }: Props) => (
  <View style={styles.card}>
    <LeaderProfile
      leader={leader}
      badge={
        !!tiktokId && (
          <UIButtonWithImage
            source={require('@/res/good/tiktok.png')}
            label="TikTok"
            btnStyle={styles.tiktok}
            imageStyle={styles.sign}
            onPress={() => TikTokHelper.goToTiktokProfile(tiktokId)}
          />
        )
      }
      right={
        leader.isBinding ? (
          <PillButton disabled title={I18n.t('team.sent')} onPress={onJoin} />
        ) : (
          <PillButton faint={isBlocked} title={I18n.t('team.join')} onPress={onJoin} />
        )
      }
    />
  </View>
);

/**
 * The TikTok button measures 44, but margins of -12 on both sides leave it 20 in the layout, the
 * size of its picture.
 */
const styles = StyleSheet.create({
  card: { marginTop: 8, marginHorizontal: 12, padding: 12, borderRadius: 12, backgroundColor: Colors.white },
  tiktok: { width: 44, height: 44, margin: -12 },
  sign: { width: 20, height: 20 },
});

import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { FollowState } from '../records';

type Props = {
  /** One of `FollowState`, once the user has followed. */
  status?: number;
  disabled: boolean;
  onPress: () => void;
};

/** Leads to a creator's profile in TikTok, and promises a coin until the follow is found there. */
export const FollowButton = ({ status, disabled, onPress }: Props) => (
  <UIButton style={[styles.button, disabled && styles.faint]} disabled={disabled} onPress={onPress}>
    {status === FollowState.waiting ? (
      <Text style={styles.waiting}>{I18n.t('interlock.waitVerify')}</Text>
    ) : status === FollowState.verified ? (
      <View style={styles.line}>
        <Image source={require('@/res/interlock/verified.png')} />
        <Text style={styles.verified}>{I18n.t('interlock.isFollowing')}</Text>
      </View>
    ) : (
      <View style={[styles.line, styles.offer]}>
        <Text style={styles.offerText}>{I18n.t('interlock.follow')}</Text>
        <Text style={styles.offerText}>+1</Text>
        <Image source={require('@/res/interlock/coin.png')} style={styles.coin} />
      </View>
    )}
  </UIButton>
);

const styles = StyleSheet.create({
  button: { justifyContent: 'center', maxWidth: '45%', minHeight: 44, marginVertical: -6 },
  faint: { opacity: 0.4 },
  line: { ...Styles.row, gap: 4 },
  waiting: { ...Styles.size_12, textAlign: 'right', color: Colors.amber_B26B00 },
  verified: { ...Styles.size_12, flexShrink: 1, color: Colors.green_1E8E5A },
  offer: { minHeight: 32, paddingHorizontal: 12, borderRadius: 16, backgroundColor: Colors.red_FA0C43 },
  offerText: { ...Styles.size_12, fontWeight: '500', color: Colors.white },
  coin: { width: 16, height: 16 },
});

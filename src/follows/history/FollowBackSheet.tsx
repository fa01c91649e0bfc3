import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { atName } from '@/app/tools/texts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { FollowingRecord } from '../records';

type Props = { follower: FollowingRecord; onAnswer: (isBack: boolean) => void };

/** Asks whether a reported follower is back. TikTok shows it. */
export const FollowBackSheet = ({ follower, onAnswer }: Props) => (
  <Sheet
    foot={
      <View style={styles.buttons}>
        <SheetButton outlined title={I18n.t('interlock.none')} style={styles.button} onPress={() => onAnswer(false)} />
        <SheetButton title={I18n.t('interlock.sure')} style={styles.button} onPress={() => onAnswer(true)} />
      </View>
    }
  >
    <View style={styles.person}>
      <Avatar head={follower.buserHead} size={72} />
      <Text style={styles.name}>{follower.buserName}</Text>
      <UIButton style={styles.tiktok} onPress={() => TikTokHelper.goToTiktokProfile(follower.btiktokId)}>
        <Text style={styles.tiktokName} numberOfLines={1}>
          {atName(follower.btiktokUserName)}
        </Text>
        <Image source={require('@/res/good/tiktok.png')} style={styles.icon} />
        <Text style={styles.tiktokName}>{I18n.t('tiktok')}</Text>
        <Image source={require('@/res/my/info_arrow.png')} />
      </UIButton>
      <Text style={styles.question}>{I18n.t('interlock.component.sureFollow')}</Text>
    </View>
  </Sheet>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
  person: { alignItems: 'center' },
  name: { ...Styles.size_16, marginTop: 10, fontWeight: '600', textAlign: 'center' },
  tiktok: { ...Styles.row, gap: 4, minHeight: 44, maxWidth: '100%' },
  tiktokName: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_808080 },
  icon: { width: 16, height: 16 },
  question: { marginTop: 8, textAlign: 'center' },
});

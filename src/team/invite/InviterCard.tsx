/*
 * Presents an inviter's picture, name and code, with a choice to cancel or use it. It sends
 * nothing itself: InviterCodePage passes an onUse that puts the code into its form, where the user
 * still has to submit it.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Avatar } from '@/ui/display/Avatar';
import { CloseCross } from '@/ui/overlays/CloseCross';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Inviter } from '../records';

/** Somebody whose code the user may enter. */
export const InviterCard = ({ inviter, onUse }: { inviter: Inviter; onUse: () => void }) => (
  <View style={styles.dialog} role="dialog" aria-modal>
    <View style={[Styles.dialog, styles.card]}>
      <Text style={styles.title}>{I18n.t('my.tryCodeBelow')}</Text>
      <Avatar head={inviter.userHead} size={64} />
      <Text numberOfLines={1}>{inviter.userName}</Text>
      <Text style={styles.code} numberOfLines={1} adjustsFontSizeToFit>
        {inviter.userAccount}
      </Text>
      <View style={styles.buttons}>
        <SheetButton outlined title={I18n.t('cancel')} style={styles.button} />
        <SheetButton title={I18n.t('my.useCode')} style={styles.button} onPress={onUse} />
      </View>
    </View>
    <CloseCross />
  </View>
);

/**
 * The buttons' row must stretch, as the card centres its children and would otherwise leave the
 * two buttons no width to share. The code is large and widely spaced, so a long one relies on its
 * text being shrunk to fit the line.
 */
const styles = StyleSheet.create({
  dialog: { width: '100%', alignItems: 'center' },
  card: { alignItems: 'center', gap: 10, padding: 20 },
  title: { ...Styles.size_16, marginBottom: 6, fontWeight: '600', textAlign: 'center' },
  code: { ...Styles.size_28, fontWeight: '700', letterSpacing: 6 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 10, marginTop: 10 },
  button: { flex: 1 },
});

/*
 * Shows a code on one line with a button that copies it. The button copies the whole code even
 * where the line is cut short; without a code both work with an empty string.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { copy } from '@/app/share/copy';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The user's own invitation code, to hand to friends. */
export const InviteCodeRow = ({ code = '' }: { code?: string }) => (
  <View style={styles.row}>
    <Text style={styles.text} numberOfLines={1}>
      {I18n.t('invite.inviteCode')}：<Text style={styles.code}>{code}</Text>
    </Text>
    <UIButtonWithImage
      source={require('@/res/good/copy.png')}
      label={I18n.t('spoken.copyCode')}
      btnStyle={styles.copy}
      onPress={() => copy(code)}
    />
  </View>
);

/**
 * The text may shrink, or a long code would push the copy button out of the row.
 */
const styles = StyleSheet.create({
  row: { ...Styles.between, paddingLeft: 16, borderRadius: 8, backgroundColor: Colors.white },
  text: { flexShrink: 1 },
  code: { fontWeight: '700' },
  copy: { ...Styles.center, width: 48, height: 48 },
});

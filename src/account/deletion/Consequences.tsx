/*
 * Lists what deleting the account entails, as numbered statements between an introduction and a
 * closing warning.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { Text } from '@/ui/Text';

/**
 * The order here sets the numbers: the second key is shown as "2.". Each key also serves as the
 * React key, so none may occur twice.
 */
const statements: TextKey[] = ['my.deleteDesFirst', 'my.noFinishOrder', 'my.releaseAccount'];

/** What the user confirms by deleting the account. */
export function Consequences() {
  return (
    <View style={styles.texts}>
      <Text style={styles.text}>{I18n.t('my.badDeleteAccount')}</Text>
      {statements.map((statement, index) => (
        <Text key={statement} style={styles.text}>
          {`  ${index + 1}. ${I18n.t(statement)}`}
        </Text>
      ))}
      <Text style={styles.warning}>{I18n.t('my.disableAccount')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 12 },
  text: { lineHeight: 22, color: Colors.gray_808080 },
  warning: { lineHeight: 22 },
});

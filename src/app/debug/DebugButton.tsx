/*
 * Draws a small grey button for the debug tools; text and press handler pass straight through,
 * while the styles come after the spread and are fixed here.
 */
import { StyleSheet } from 'react-native';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';

export const DebugButton = (props: { text: string; onPress: () => void }) => (
  <UIButtonWithSingleText {...props} btnStyle={styles.button} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: { height: 36, paddingHorizontal: 14, borderRadius: 4, backgroundColor: Colors.gray_F2F2F2 },
  text: Styles.size_14,
});

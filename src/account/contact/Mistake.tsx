/*
 * Shows a warning icon with a text beside it, which takes the remaining width and wraps there. The
 * alert role marks it as urgent for screen readers.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** What is wrong with the input above. */
export function Mistake({ text }: { text: string }) {
  return (
    <View style={styles.row} accessibilityRole="alert">
      <Image source={require('@/res/my/withdraw/warn.png')} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 4, marginTop: 8, marginHorizontal: 16 },
  text: { ...Styles.size_12, flex: 1, color: '#E51716' },
});

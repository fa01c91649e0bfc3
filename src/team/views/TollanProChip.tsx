/*
 * Draws white text on a rounded red gradient, as wide as the text needs; a caller that leaves
 * `text` out gets the untranslated "Tollan Pro".
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Marks a member who gets a share of the Marbel's commission. */
export const TollanProChip = ({ text = 'Tollan Pro' }: { text?: string }) => (
  <View style={styles.chip}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 6, borderRadius: 8, ...gradient('linear-gradient(90deg, #FF8FA6, #FA0C43)') },
  text: { ...Styles.size_10, fontWeight: '500', color: Colors.white },
});

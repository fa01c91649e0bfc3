/*
 * Draws five white cards of outlines in the shape of a creator's row: a round picture, two lines
 * of text and a button. The width of the first line is also the card's key, so no two may be
 * equal.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';

/** Keeps the place of the first creators while nobody is known. */
export const CreatorPlaceholders = () =>
  [120, 90, 140, 104, 126].map((width) => (
    <View key={width} style={styles.card}>
      <Outline width={48} height={48} style={styles.round} />
      <View style={styles.texts}>
        <Outline width={width} />
        <Outline width={84} height={10} />
      </View>
      <Outline width={96} height={32} style={styles.round} />
    </View>
  ));

const styles = StyleSheet.create({
  card: { ...Styles.row, gap: 10, marginBottom: 8, padding: 12, borderRadius: 12, backgroundColor: Colors.white },
  round: { borderRadius: 24 },
  texts: { flex: 1, gap: 8 },
});

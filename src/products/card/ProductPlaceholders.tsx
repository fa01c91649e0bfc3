/*
 * Draws four empty cards, two to a row, in the card colour of the current Look.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Look } from '@/ui/Look';

/** Keeps the place of the first products while nothing is known of them. */
export function ProductPlaceholders() {
  const { card } = useContext(Look);
  return (
    <View style={styles.grid}>
      {[0, 1, 2, 3].map((index) => (
        <View key={index} style={[styles.card, { backgroundColor: card }]}>
          <View style={styles.picture} />
        </View>
      ))}
    </View>
  );
}

/**
 * Two bases of 40% and the gap fit in a row, a third doesn't, and flexGrow fills the rest. The
 * bottom padding of 150 stands for the texts.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginHorizontal: 16 },
  card: { flexGrow: 1, flexBasis: '40%', paddingBottom: 150, borderRadius: 4 },
  picture: { width: '100%', aspectRatio: 1 },
});

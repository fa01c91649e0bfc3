import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Look } from '@/ui/Look';
import { Outline } from '@/ui/loading/Outline';

/** Keeps the place of the first products of a list of one column while nothing is known of them. */
export function ProductRowPlaceholders() {
  const { card } = useContext(Look);
  return (
    <View style={styles.rows}>
      {[0, 1, 2, 3, 4, 5].map((index) => (
        <View key={index} style={[styles.card, { backgroundColor: card }]}>
          <Outline width={88} height={88} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8, marginHorizontal: 12 },
  card: { padding: 12, borderRadius: 4 },
});

import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Look } from '@/ui/Look';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';

/** Keeps the place of the first products of a list of one column while nothing is known of them. */
export function ProductRowPlaceholders() {
  const { card } = useContext(Look);
  return (
    <View style={styles.rows}>
      {[0, 1, 2, 3, 4, 5].map((index) => (
        <View key={index} style={[styles.card, { backgroundColor: card }]}>
          <Outline width={88} height={88} />
          <View style={styles.texts}>
            <Outline width="95%" />
            <Outline width="60%" />
            <Outline width="40%" />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8, marginHorizontal: 12 },
  card: { ...Styles.row, gap: 10, padding: 12, borderRadius: 4 },
  texts: { flex: 1, gap: 10 },
});

import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';

/** Keeps the place of the first products of a list of one column while nothing is known of them. */
export const ProductRowPlaceholders = () => (
  <View style={styles.rows}>
    {[0, 1, 2, 3, 4, 5].map((index) => (
      <View key={index} style={styles.card}>
        <View style={styles.picture} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 8, marginHorizontal: 12 },
  card: { padding: 12, borderRadius: 4, backgroundColor: Colors.white },
  picture: { width: 88, height: 88, borderRadius: 4, backgroundColor: '#F1F1F3' },
});

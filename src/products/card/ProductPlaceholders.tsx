import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { Colors } from '@/ui/Colors';

/** Keeps the place of the first products while nothing is known of them. */
export function ProductPlaceholders({ dark }: { dark?: boolean }) {
  return (
    <View style={styles.grid}>
      {[0, 1, 2, 3].map((index) => (
        <View key={index} style={[styles.card, dark && styles.dark]} />
      ))}
    </View>
  );
}

const width = (SCREEN_WIDTH - 40) / 2;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginHorizontal: 16 },
  card: { width, height: width + 150, borderRadius: 4, backgroundColor: Colors.white },
  dark: { backgroundColor: '#1F1F1F' },
});

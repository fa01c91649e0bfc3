import { StyleSheet, View } from 'react-native';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';

/** Keeps the place of the first monitors while nothing is known of them. */
export const MonitorPlaceholders = () => (
  <View>
    {[0, 1, 2].map((place) => (
      <View key={place} style={styles.card}>
        <Outline width={56} height={56} />
        <Outline width="100%" height={92} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { ...Styles.card, marginBottom: 8, marginHorizontal: 12, borderRadius: 8 },
});

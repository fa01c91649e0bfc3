/*
 * Draws nine empty boxes in rows of three, with the ratio, corners and gaps of VideoChoice, so
 * that little moves when the covers come.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';

/** Keeps the places of the first videos. */
export const VideoPlaceholders = () => (
  <View style={styles.grid}>
    {Array.from({ length: 9 }, (_, index) => (
      <View key={index} style={styles.place}>
        <View style={styles.video} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { width: `${100 / 3}%`, padding: 4 },
  video: { aspectRatio: 3 / 4, borderRadius: 4, backgroundColor: Colors.gray_E5E5E5 },
});

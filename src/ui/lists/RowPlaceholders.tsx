import { StyleSheet, View } from 'react-native';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';

/** Keeps the place of a list's first rows while nothing is known of them: texts at the left, a figure at the right. */
export const RowPlaceholders = () => (
  <View>
    {[140, 96, 120, 110, 132].map((width) => (
      <View key={width} style={styles.row}>
        <View style={styles.texts}>
          <Outline width={width} />
          <Outline width={100} height={10} />
        </View>
        <Outline width={72} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
  texts: { gap: 10 },
});

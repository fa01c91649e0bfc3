import { StyleSheet, View } from 'react-native';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';

/** Keeps the place of the first banks while none is known. */
export const BankPlaceholders = () => (
  <View>
    {[120, 96, 140, 80, 110].map((width) => (
      <View key={width} style={styles.row}>
        <Outline width={28} height={28} />
        <Outline width={width} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 12, height: 52, paddingHorizontal: 16 },
});

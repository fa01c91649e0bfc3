import { StyleSheet, View } from 'react-native';
import { Outline } from '@/ui/loading/Outline';

/** Keeps the place of things to choose from. */
export const ChoicePlaceholders = () =>
  [160, 96, 128, 112].map((width) => (
    <View key={width} style={styles.row}>
      <Outline width={width} />
    </View>
  ));

const styles = StyleSheet.create({
  row: { justifyContent: 'center', height: 52 },
});

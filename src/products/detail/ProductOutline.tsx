import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';

/** Keeps the places of a product's picture, earnings, name and price while nothing is known of it. */
export const ProductOutline = () => (
  <>
    <View style={styles.picture} />
    <View style={styles.main}>
      <Outline width="100%" height={145} />
      <Outline width="100%" height={44} />
      <Outline width={120} height={20} />
    </View>
  </>
);

const styles = StyleSheet.create({
  picture: { aspectRatio: 1, backgroundColor: Colors.gray_E5E5E5 },
  main: { gap: 12, padding: 12, backgroundColor: Colors.white },
});

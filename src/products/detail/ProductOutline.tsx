import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';

/** Keeps the places of a product's picture, earnings, name and price while nothing is known of it. */
export const ProductOutline = () => (
  <>
    <View style={styles.picture} />
    <View style={styles.main}>
      <View style={[styles.grey, styles.earnings]} />
      <View style={[styles.grey, styles.name]} />
      <View style={[styles.grey, styles.price]} />
    </View>
  </>
);

const styles = StyleSheet.create({
  picture: { aspectRatio: 1, backgroundColor: Colors.gray_E5E5E5 },
  main: { gap: 12, padding: 12, backgroundColor: Colors.white },
  grey: { borderRadius: 4, backgroundColor: Colors.gray_F2F2F2 },
  earnings: { height: 145 },
  name: { height: 44 },
  price: { width: 120, height: 20 },
});

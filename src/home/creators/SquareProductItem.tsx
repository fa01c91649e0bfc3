/*
 * Draws one product tile with its picture, lowest sale price and earnings, and opens the product
 * when pressed. The product's name is not drawn, so it is given as the accessibility label for
 * screen readers.
 */
import { StyleSheet } from 'react-native';
import { getPrice } from '@/app/tools/money';
import { EarnText } from '@/products/card/EarnText';
import { openProduct } from '@/products/card/openProduct';
import type { GoodsInfo } from '@/products/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A product in a creator's card, three to a row. */
export const SquareProductItem = ({ item }: { item: GoodsInfo }) => (
  <UIButton accessibilityLabel={item.productName} style={styles.tile} onPress={() => openProduct(item)}>
    <Picture url={item.productImage} askWidth={500} style={styles.picture} />
    <Text style={styles.price}>{getPrice(item.saleMinPrice)}</Text>
    <EarnText product={item} label="Peroleh" style={styles.earning} />
  </UIButton>
);

/**
 * Three tiles of 25% and two gaps of 10 fit a row, a fourth does not, so it wraps. The tiles then
 * grow to fill the row, and the limit of 32% keeps a lone last tile from stretching across it.
 */
const styles = StyleSheet.create({
  tile: { flexGrow: 1, flexBasis: '25%', maxWidth: '32%' },
  picture: { aspectRatio: 1, borderRadius: 4 },
  price: { ...Styles.size_12, marginTop: 4, fontWeight: '500' },
  earning: { ...Styles.size_10, color: Colors.gray_666 },
});

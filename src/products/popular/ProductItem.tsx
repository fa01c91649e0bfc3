/*
 * Draws one product as a cell of a two-column list: picture, name, commission, price, sales and a
 * button that adds it to the showcase. The whole cell is a button too, and opens the product. As
 * an observer it renders again when observable values read during its own render change, including
 * those read inside the price and sales helpers.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { goodsPrice } from '@/app/tools/money';
import { addToShowcase } from '@/products/showcase/addToShowcase';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { openProduct } from '../card/openProduct';
import { soldText } from '../card/productTexts';
import type { GoodsInfo } from '../records';
import { CommissionLine } from './CommissionLine';

/** A product in the dark list. */
export const ProductItem = observer(function ProductItem({ item, index }: { item: GoodsInfo; index: number }) {
  // Even indexes sit in the left column and odd ones in the right: 0 left, 1 right, 2 left. This
  // holds for two columns only.
  return (
    <UIButton style={[styles.card, index % 2 ? styles.right : styles.left]} onPress={() => openProduct(item)}>
      <Picture url={item.productImage} askWidth={500} style={styles.picture} />
      <Text style={styles.name} numberOfLines={2}>
        {item.productName}
      </Text>
      <CommissionLine product={item} />
      <Text style={styles.price} numberOfLines={1}>
        {goodsPrice(item).trim()}
      </Text>
      <Text style={styles.sold}>{soldText(item)}</Text>
      <UIButton style={styles.add} onPress={() => addToShowcase(item)}>
        <Text style={styles.addText}>{I18n.t('add')}</Text>
      </UIButton>
    </UIButton>
  );
});

/**
 * Both sides spend 16 + 5.5 = 21.5 on margins, so the columns stay equally wide, and the gap
 * between them is 5.5 + 5.5 = 11, the same as `marginBottom`. The fixed heights of `name` and
 * `sold` keep neighbours aligned when a name takes one line or a text is empty.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginBottom: 11,
    paddingBottom: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#1F1F1F',
  },
  left: { marginLeft: 16, marginRight: 5.5 },
  right: { marginLeft: 5.5, marginRight: 16 },
  picture: { width: '100%', aspectRatio: 1 },
  name: { ...Styles.size_12, height: 32, marginTop: 8, marginHorizontal: 8, color: Colors.white },
  price: { ...Styles.size_12, marginTop: 4, marginHorizontal: 8, color: Colors.white },
  sold: { ...Styles.size_10, height: 14, marginTop: 2, marginHorizontal: 8, color: Colors.gray_999 },
  add: {
    ...Styles.center,
    height: 28,
    marginTop: 6,
    marginHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.red_FA0C43,
  },
  addText: { ...Styles.size_12, color: Colors.white },
});

/*
 * Stacks the product's name, its category, and a line with price and sales. The card's knowledge
 * may lack the category, so while the page loads an empty label keeps its place.
 */
import { StyleSheet, View } from 'react-native';
import { getPrice } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { soldText } from '../card/productTexts';
import type { GoodsInfo } from '../records';

/** What the product is called, where it belongs, what it costs and how well it sells. */
export function ProductTitle({ data, loading }: { data: GoodsInfo; loading: boolean }) {
  // While loading, the label is at least 60 by 20, so the price line doesn't jump when a category
  // name arrives. If the full record turns out to have no category, the label goes away.
  return (
    <View style={styles.block}>
      <Text style={styles.name}>{data.productName}</Text>
      {(data.goodsTypeOne || loading) && (
        <Text style={[styles.category, loading && styles.blank]}>{data.goodsTypeOne?.name}</Text>
      )}
      <View style={styles.line}>
        <Text style={styles.price}>{getPrice(data.saleMinPrice, data.saleMaxPrice)}</Text>
        <Text style={styles.sold}>{soldText(data)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  name: { ...Styles.size_16, lineHeight: 22, fontWeight: '600' },
  category: {
    ...Styles.size_12,
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 2,
    color: Colors.gray_666,
    backgroundColor: Colors.gray_F2F2F2,
  },
  blank: { minWidth: 60, minHeight: 20 },
  line: { ...Styles.between, gap: 8 },
  price: { ...Styles.size_16, fontWeight: '600' },
  sold: { ...Styles.size_12, color: Colors.gray_999 },
});

/*
 * Draws one product that was sold in a room: its picture, name and price above, two sums of money
 * below. It keeps no state and loads nothing, so the card changes only when its parent passes
 * another record.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { CountRow } from '@/ui/display/CountRow';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { RoomOrderGoods } from '../records';

/** What a product has brought in a room. */
export const SoldGoodsCard = ({ goods }: { goods: RoomOrderGoods }) => {
  // The estimated amount doesn't contain the settled one, so the first sum adds both: with 30
  // estimated and 20 actual it shows 50, and the second shows 20.
  const { productImage, productName, salePrice, salesEstimatedAmount, salesActualAmount } = goods;
  return (
    <View style={styles.card}>
      <View style={styles.product}>
        <Picture url={productImage} askWidth={300} style={styles.picture} />
        <View style={styles.words}>
          <Text numberOfLines={2}>{productName}</Text>
          <Text style={styles.price}>{moneyText(salePrice)}</Text>
        </View>
      </View>
      <CountRow
        divided
        style={styles.counts}
        counts={[
          {
            name: I18n.t('active.orderStatus.estRevenue'),
            value: moneyText(sumOf(salesEstimatedAmount, salesActualAmount)),
          },
          { name: I18n.t('active.orderStatus.finalIncome'), value: moneyText(salesActualAmount) },
        ]}
      />
    </View>
  );
};

/**
 * `flex: 1` gives the words the width that the picture and the gap leave, so a long name wraps and
 * is cut after two lines instead of widening the row.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginHorizontal: 12, marginBottom: 8, borderRadius: 8 },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: 4 },
  words: { flex: 1, justifyContent: 'space-between' },
  price: { fontWeight: '600' },
  counts: { marginHorizontal: 0, borderRadius: 4 },
});

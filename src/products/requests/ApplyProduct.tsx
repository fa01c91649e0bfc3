/*
 * Shows the product of a sample request with its variant and price, and below them a line saying
 * whether the sample was free or paid with points. Everything is read from the one request passed
 * in.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { amountText, moneyText } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ReceiveApply } from '../records';

/** What was asked for, and what it cost. */
export function ApplyProduct({ apply }: { apply: ReceiveApply }) {
  // Only type 1 counts as paid; any other value is shown as free, without an amount in the lower
  // line.
  const isFree = apply.type !== 1;
  return (
    <View style={styles.block}>
      <View style={styles.product}>
        <Picture url={apply.productImage} askWidth={300} style={styles.picture} />
        <View style={styles.words}>
          <Text numberOfLines={2}>{apply.productName}</Text>
          <Text style={styles.sku}>{apply.sku}</Text>
          <View style={styles.price}>
            <Text>{moneyText(apply.price)}</Text>
            <Text>×1</Text>
          </View>
        </View>
      </View>
      <View style={styles.cost}>
        <Text>{I18n.t(isFree ? 'my.freeSample' : 'my.point')}</Text>
        {!isFree && <Text>{amountText(apply.price)}</Text>}
      </View>
    </View>
  );
}

/**
 * The text column stretches to at least the picture's height of 108, and `marginTop: 'auto'`
 * pushes the price down to its lower edge.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 16, paddingHorizontal: 16, backgroundColor: Colors.white },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 108, height: 108, borderRadius: 4 },
  words: { flex: 1, gap: 6 },
  sku: { ...Styles.size_12, color: Colors.gray_999 },
  price: { ...Styles.between, marginTop: 'auto' },
  cost: { ...Styles.between, height: 46 },
});

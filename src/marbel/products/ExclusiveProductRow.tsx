/*
 * Draws one exclusive product as a pressable row. The shared `ProductRow` gets the product, the
 * picture size and the press handler, and the texts about price, rate and commission go in as its
 * children. No state is kept: whatever is shown is worked out from `product` on each render.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { moneyText } from '@/app/tools/money';
import { openProduct } from '@/products/card/openProduct';
import { ProductRow } from '@/products/card/ProductRow';
import { plusSign } from '@/products/card/productTexts';
import { roleCommission } from '@/products/roleCommission';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ExclusiveProduct } from '../records';

/** A product, and the commission that only Marbels and their Tollan Pros get on it. */
export function ExclusiveProductRow({ product }: { product: ExclusiveProduct }) {
  // `brokerageRatePct` is optional, so undefined may be passed on here. Rate and amount come out
  // of one call, which keeps the percentage and the money below it in step.
  const { rate, amount } = roleCommission(product, product.brokerageRatePct);
  // Worked out once and put after both the price and the commission, so the two can't disagree.
  const plus = plusSign(product);
  return (
    <View style={styles.row}>
      <ProductRow product={product} pictureSize={104} onPress={() => openProduct(product)}>
        <Text style={styles.price}>
          {moneyText(product.saleMinPrice)}
          {plus} | {shortNumber(product.saleQuantity)} {I18n.t('income.sold')}
        </Text>
        <Text style={styles.rate}>
          {I18n.t('marbel.cashBackRate')} {rate}%
        </Text>
        <View style={styles.commission}>
          <Text style={styles.label}>{I18n.t('marbel.estCommission')}</Text>
          <Text style={styles.amount}>
            {moneyText(amount)}
            {plus}
          </Text>
        </View>
      </ProductRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 8, marginHorizontal: 12 },
  price: { ...Styles.size_12, color: Colors.gray_808080 },
  rate: {
    ...Styles.size_12,
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.red_FA0C43,
    backgroundColor: '#FFE7EC',
  },
  commission: { marginTop: 2 },
  label: { ...Styles.size_12, color: Colors.gray_808080 },
  amount: { ...Styles.size_16, fontWeight: '700', color: Colors.red_FA0C43 },
});

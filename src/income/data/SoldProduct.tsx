/*
 * Draws one sold product as a row: a press opens its detail page, and inside stand its estimated
 * revenue with the pieces sold, and below them the estimated commission. It is memoized on the
 * product object, so a product that is changed in place is not drawn again; a new object is.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { amountText, moneyText } from '@/app/tools/money';
import { ProductRow } from '@/products/card/ProductRow';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { IncomeProduct } from '../records';

/** What a product has brought. */
export const SoldProduct = memo(function SoldProduct({ product }: { product: IncomeProduct }) {
  const { goodsId, estGmv, salesQuantity, estIncome } = product;
  // The no-break space keeps the count on the same line as the end of its label. It has to be
  // written out, because JSX drops the line break between the two expressions and would leave no
  // gap.
  return (
    <View style={styles.row}>
      <ProductRow product={product} onPress={() => NavigationService.navigate('ProductDetailPage', { id: goodsId })}>
        <Text style={styles.sales}>
          {I18n.t('revenue')}: {moneyText(estGmv)}
          <Text style={styles.divider}>{'  |  '}</Text>
          {I18n.t('income.sold')}:{'\u00a0'}
          {amountText(salesQuantity, true)}
        </Text>
        <Text style={styles.earned}>
          {I18n.t('income.estKomisi')}: {moneyText(estIncome)}
        </Text>
      </ProductRow>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: 12, paddingBottom: 8 },
  sales: { ...Styles.size_12, color: Colors.gray_808080 },
  divider: { color: Colors.gray_D9D9D9 },
  earned: { ...Styles.size_12, fontWeight: '500', color: Colors.red_FA0C43 },
});

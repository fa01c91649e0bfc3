/*
 * Hands a settled product to the shared `ProductRow`, adds its id and rate as faint lines and puts
 * three figures in the foot: the order count, the base amount and the cashback. A press opens
 * `SettledOrdersPage` with both ids, without which that page shows no list. `memo` skips a new
 * render while the `product` object stays the same, so a changed product must come as a new
 * object.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { floorDot } from '@/app/tools/counts';
import { moneyText } from '@/app/tools/money';
import { ProductRow } from '@/products/card/ProductRow';
import { Colors } from '@/ui/Colors';
import { CountRow } from '@/ui/display/CountRow';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { SettledProduct } from '../records';

/** What one product has brought. A press shows its orders. */
export const SettledProductRow = memo(function SettledProductRow({ product }: { product: SettledProduct }) {
  // `skuQuantity` is guarded despite its type: `??` puts '-' for null or undefined and lets a real
  // 0 through. The line with the product's id is left out when that is undefined.
  const { settlementId, productId, settlementRatePct, skuQuantity, cashbackBase, cashback } = product;
  return (
    <View style={styles.row}>
      <ProductRow
        product={product}
        pictureSize={64}
        right={<Image source={require('@/res/my/info_arrow.png')} />}
        onPress={() => NavigationService.navigate('SettledOrdersPage', { settlementId, productId })}
        foot={
          <CountRow
            divided
            style={styles.counts}
            counts={[
              { name: I18n.t('myIncome.orderComplete'), value: skuQuantity ?? '-' },
              { name: I18n.t('myIncome.actualCashback'), value: moneyText(cashbackBase) },
              { name: I18n.t('myIncome.cashback'), value: moneyText(cashback) },
            ]}
          />
        }
      >
        {productId !== undefined && <Text style={styles.faint}>{`${I18n.t('myIncome.productId')}: ${productId}`}</Text>}
        <Text style={styles.faint}>{`${I18n.t('myIncome.cashbackFare')}: ${floorDot(settlementRatePct, 2)}%`}</Text>
      </ProductRow>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginHorizontal: 12, marginBottom: 8 },
  faint: { ...Styles.size_12, color: Colors.gray_808080 },
  counts: { marginHorizontal: 0 },
});

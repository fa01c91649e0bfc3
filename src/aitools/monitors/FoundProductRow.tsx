/*
 * Shows one found product as a row with its lowest sale price, its growth and its newly added
 * sales. Pressing it opens the product's page, which is given only the id.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { shortNumber } from '@/app/tools/counts';
import { moneyText } from '@/app/tools/money';
import { ProductRow } from '@/products/card/ProductRow';
import { CountRow } from '@/ui/display/CountRow';
import { Text } from '@/ui/Text';
import type { MonitorGoods } from '../records';
import { growthText } from './growthText';

/** A product that a monitor has found, with its price and how its sales grow. */
export const FoundProductRow = memo(function FoundProductRow({ product }: { product: MonitorGoods }) {
  // Because of `memo`, the row renders again only when it gets another product object. A product
  // changed in place would keep its old figures on screen, so pass a new object instead.
  // `growthText` takes the whole product, whereas the other two figures each need one field.
  return (
    <View style={styles.row}>
      <ProductRow
        product={product}
        pictureSize={56}
        onPress={() => NavigationService.navigate('ProductDetailPage', { id: product.id })}
        foot={
          <CountRow
            style={styles.counts}
            counts={[
              { name: I18n.t('monitor.sales'), value: growthText(product) },
              { name: I18n.t('monitor.salesNewly'), value: shortNumber(product.saleIncreasedQuantity) },
            ]}
          />
        }
      >
        <Text>{moneyText(product.saleMinPrice)}</Text>
      </ProductRow>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginTop: 8 },
  counts: { marginHorizontal: 0 },
});

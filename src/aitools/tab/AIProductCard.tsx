/*
 * Fills a ProductRow with two lines: the price beside the number sold, then the earning beside
 * whatever the caller passes as children. The colours are read from the Look context, so the card
 * follows the page around it without being told. A press on the row opens the product.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { moneyText } from '@/app/tools/money';
import { GoodsCommissionTag } from '@/products/card/GoodsCommissionTag';
import { openProduct } from '@/products/card/openProduct';
import { ProductRow } from '@/products/card/ProductRow';
import { productEarnAmount } from '@/products/productEarnAmount';
import type { AIProduct } from '@/products/records';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  product: AIProduct;
  /** At the right of what the product earns. */
  children?: ReactNode;
};

/** A product that the AI has picked: its price, its sales, and what a piece earns. */
export function AIProductCard({ product, children }: Props) {
  // isDark is needed besides the colours because the red of the earning is chosen here and doesn't
  // come from the look.
  const { text: color, faintText, isDark } = useContext(Look);
  return (
    <ProductRow product={product} onPress={() => openProduct(product)}>
      <View style={styles.line}>
        <Text style={{ color }}>{moneyText(product.saleMinPrice)}</Text>
        <View style={[styles.divider, { backgroundColor: faintText }]} />
        <Text style={[styles.sold, { color: faintText }]}>
          {`${shortNumber(product.saleQuantity)} ${I18n.t('aitools.sold')}`}
        </Text>
      </View>
      <View style={styles.foot}>
        <View style={styles.earning}>
          <GoodsCommissionTag />
          <Text style={[styles.earn, { color: isDark ? LIGHT_RED : Colors.red_FA0C43 }]}>
            {moneyText(productEarnAmount(product))}
          </Text>
        </View>
        {children}
      </View>
    </ProductRow>
  );
}

/**
 * It can stand below the card because it is read only when the card is drawn, after the whole
 * module has run.
 */
const LIGHT_RED = '#FF8FA6'; // the usual one is too dim on dark cards

/**
 * The first line may wrap, so a long price moves the sales to a line of their own. In the foot the
 * earning may shrink, which leaves the children their width.
 */
const styles = StyleSheet.create({
  line: { ...Styles.row, flexWrap: 'wrap', columnGap: 8 },
  divider: { width: 1, height: 10, opacity: 0.5 },
  sold: Styles.size_12,
  foot: { ...Styles.between, alignItems: 'flex-end', gap: 8 },
  earning: { flexShrink: 1 },
  earn: { ...Styles.size_16, fontWeight: '600' },
});

/*
 * Fills an `OrderFrame` with the product's name, its variant, price and quantity, and names the
 * number and the time for it. It is memoized, so an order that stays the same object is not drawn
 * again with its list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import type { AffiliateOrder } from '@/products/records';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ORDER_STATES, OrderFrame } from './OrderFrame';

/** An order through the user's own showcase. */
export const OrderCard = memo(function OrderCard({ order }: { order: AffiliateOrder }) {
  // The status is an index into `ORDER_STATES`; one without an entry there gives undefined, and
  // the card then shows no state.
  const state = ORDER_STATES[order.settlementStatus];
  // `!!` matters for a quantity of 0: React Native would try to draw a bare 0 outside a `Text` and
  // fail.
  return (
    <OrderFrame
      order={order}
      numberName={I18n.t('my.reservationId')}
      timeName={I18n.t('my.reserved')}
      state={state && <Text style={styles.state}>{I18n.t(state)}</Text>}
    >
      <Text numberOfLines={2}>{order.productName}</Text>
      <Text style={styles.sku} numberOfLines={1}>
        {order.sku}
      </Text>
      <View style={styles.price}>
        <Text>{moneyText(order.price)}</Text>
        {!!order.quantity && <Text style={styles.sku}>x{order.quantity}</Text>}
      </View>
    </OrderFrame>
  );
});

const styles = StyleSheet.create({
  state: Styles.size_12,
  sku: { ...Styles.size_12, color: Colors.gray_808080 },
  price: { ...Styles.between, marginTop: 'auto' },
});

/*
 * Lays out one affiliate order as a card: number and state on top, then the picture with the
 * caller's words, two sums, and the times. The caller passes the wording and the state as a ready
 * node, so that only what depends on the settlement is decided here. `ORDER_STATES` is exported so
 * that callers can find a state's text by taking `settlementStatus` as the place in the array.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import { moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import type { AffiliateOrder } from '@/products/records';
import { Colors } from '@/ui/Colors';
import { CountRow } from '@/ui/display/CountRow';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** How far an order has come, by `settlementStatus`. */
export const ORDER_STATES = ['my.notFinished', 'completed', 'my.danaBack'] as const satisfies TextKey[];
/**
 * The place of 'completed' in `ORDER_STATES`. Both must change together, or the state's text and
 * the labels of the sums would disagree.
 */
const SETTLED = 1;

type Props = {
  /**
   * Without an `orderId` the name and the colon are left out too, but the top row stays for the
   * state.
   */
  order: AffiliateOrder;
  /** What the order's number and its time are called. */
  numberName: string;
  timeName: string;
  state: ReactNode;
  /** Beside the product's picture. */
  children: ReactNode;
};

/** What the cards of all orders have in common: number, state, sales, cashback and times. */
export function OrderFrame({ order, numberName, timeName, state, children }: Props) {
  // A strict comparison, so that 0, 2 and a missing status all count as not settled. An order at 2
  // ('my.danaBack') thus keeps the estimated labels and shows no completion time.
  const isSettled = order.settlementStatus === SETTLED;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.number}>{order.orderId && `${numberName}: ${order.orderId}`}</Text>
        {state}
      </View>
      <View style={styles.product}>
        <Picture url={order.productImage} askWidth={300} style={styles.picture} />
        <View style={styles.words}>{children}</View>
      </View>
      <CountRow
        divided
        style={styles.counts}
        counts={[
          { name: I18n.t(isSettled ? 'my.actualSales' : 'my.estimatedSales'), value: moneyText(order.cashbackBase) },
          { name: I18n.t(isSettled ? 'my.finalCashback' : 'my.estimatedCashback'), value: moneyText(order.cashback) },
        ]}
      />
      <View style={styles.times}>
        <Text style={styles.time}>{`${timeName}: ${formatDate(order.orderCreateTime)}`}</Text>
        {isSettled && <Text style={styles.time}>{`${I18n.t('completed')}: ${formatDate(order.settlementTime)}`}</Text>}
      </View>
    </View>
  );
}

/**
 * Shared styles are spread first, so that an entry after them wins, such as the card's radius of
 * 8.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginHorizontal: 12, marginBottom: 8, borderRadius: 8 },
  top: { ...Styles.between, gap: 8, paddingBottom: 12, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  number: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_808080 },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 80, height: 80, borderRadius: 4 },
  words: { flex: 1, gap: 4 },
  counts: { marginHorizontal: 0, borderRadius: 4 },
  times: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 4 },
  time: { ...Styles.size_10, color: Colors.gray_999 },
});

/*
 * Shows one team order inside `OrderFrame`: it supplies the wording, the state's label and the
 * product's lines, while the frame adds the sums and the times. The last line tells through whom
 * the order came. Because of `memo` the card renders again only for another `order` object, so a
 * change made within the same object doesn't show by itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { floorDot } from '@/app/tools/counts';
import { sumOf } from '@/app/tools/money';
import type { AffiliateOrder } from '@/products/records';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ORDER_STATES, OrderFrame } from './OrderFrame';

/** An order through a member's showcase, or through one of the member's own team. */
export const TeamOrderCard = memo(function TeamOrderCard({ order }: { order: AffiliateOrder }) {
  // A status outside 0 to 2 finds no text in `ORDER_STATES` and falls back to 'my.notFinished'.
  // The `!!` before `quantity` keeps a bare 0 from being rendered, which React Native refuses
  // outside a `Text`. A rate that `sumOf` reads as 0.125 reaches `floorDot` as 12.5; only
  // undefined hides that line, so a rate of 0 is shown.
  const { settlementStatus, productName, sku, quantity, cashbackRate, showUserStatus } = order;
  // Trimmed because the template adds its own space before 'team.tim', which follows for any
  // `showUserStatus` but 1.
  const from = I18n.t('marbel.comeFrom').trim();
  return (
    <OrderFrame
      order={order}
      numberName={I18n.t('marbel.orderId')}
      timeName={I18n.t('marbel.ordered')}
      state={<Text style={styles.state}>{I18n.t(ORDER_STATES[settlementStatus] ?? 'my.notFinished').trim()}</Text>}
    >
      <Text numberOfLines={1}>{productName}</Text>
      <View style={styles.variant}>
        <Text style={[styles.faint, styles.sku]} numberOfLines={1}>
          {sku}
        </Text>
        {!!quantity && <Text style={styles.faint}>x{quantity}</Text>}
      </View>
      {cashbackRate !== undefined && (
        <Text style={styles.faint}>
          {`${I18n.t('marbel.cashbackRate')} ${floorDot(sumOf(cashbackRate) * 100, 2)}%`}
        </Text>
      )}
      <View style={styles.source}>
        <Text style={styles.faint}>{showUserStatus === 1 ? from : `${from} ${I18n.t('team.tim')}`}</Text>
        <Avatar head={order.showUserHead} size={16} />
        <Text style={styles.member} numberOfLines={1}>
          {order.showTiktokUserName}
        </Text>
      </View>
    </OrderFrame>
  );
});

/**
 * On iOS a `Text` needs `overflow: 'hidden'` for its rounded corners to cut the background.
 */
const styles = StyleSheet.create({
  state: {
    ...Styles.size_10,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.gray_F2F2F2,
  },
  variant: { ...Styles.between, gap: 8 },
  sku: { flexShrink: 1 },
  faint: { ...Styles.size_12, color: Colors.gray_808080 },
  source: { ...Styles.row, gap: 4 },
  member: { ...Styles.size_12, flexShrink: 1 },
});

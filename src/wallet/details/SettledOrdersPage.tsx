/*
 * Lists the settled orders of one product within one settlement, with the product's sums above
 * them. The two ids from the route are merged into each page query, so the list itself knows
 * nothing of them. Sums and rows come in the same answer: `SettlementList` keeps the first page's
 * sums for `renderHead` and hands the rows to `renderOrder`.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { floorDot } from '@/app/tools/counts';
import { moneyText, sumOf } from '@/app/tools/money';
import { asText } from '@/app/tools/untrusted';
import type { ProductSettlement, SettledOrder } from '../records';
import { WalletApi } from '../WalletApi';
import { DetailPage } from './DetailPage';
import { Facts } from './Facts';
import { SettlementList } from './SettlementList';

/** The orders by which one product has earned its part of a settlement. */
export function SettledOrdersPage({ route }: PageProps<'SettledOrdersPage'>) {
  // Both ids are needed: if either is empty or absent, the page shows its frame without a list,
  // and no request goes out.
  const settlementId = asText(route.params?.settlementId);
  const productId = asText(route.params?.productId);
  return (
    <DetailPage title="myIncome.orderInfoComplete">
      {settlementId && productId && (
        <SettlementList
          api={(query) => WalletApi.listSettledOrders({ ...query, settlementId, productId })}
          renderHead={renderHead}
          renderItem={renderOrder}
        />
      )}
    </DetailPage>
  );
}

/**
 * Runs with `sums` undefined until the first page has come, which leaves each value undefined. A
 * count that is missing from an answer becomes null instead, so the two cases reach `Facts` as
 * different values.
 */
const renderHead = (sums?: ProductSettlement) => (
  <Facts
    facts={[
      { name: I18n.t('myIncome.cashback'), value: sums && moneyText(sums.cashback) },
      { name: I18n.t('myIncome.cashbackFare'), value: sums && `${floorDot(sums.settlementRatePct, 2)}%` },
      { name: I18n.t('myIncome.orderBonus'), value: sums && (sums.skuCount ?? null) },
    ]}
  />
);

/**
 * The last fact counts what was kept: a quantity of 3 with a `returnQuantity` of 1 gives 2.
 */
const renderOrder = ({ item: { orderId, sku, price, quantity, returnQuantity } }: { item: SettledOrder }) => (
  <Facts
    style={styles.card}
    facts={[
      { name: I18n.t('myIncome.reservationId'), value: orderId ?? null },
      { name: I18n.t('myIncome.sku'), value: sku ?? null },
      { name: I18n.t('myIncome.priceUnit'), value: moneyText(price) },
      { name: I18n.t('myIncome.orderBonus'), value: sumOf(quantity) - sumOf(returnQuantity) },
    ]}
  />
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, borderRadius: 4 },
});

/*
 * Shows two figures of a sales row side by side, the estimated income as money text and the number
 * sold as it comes, for both the product and the brand lists.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import { CountRow } from '@/ui/display/CountRow';
import type { MemberSalesRow } from '../records';

/** How much a member has sold of a product or a brand. */
export const SalesCounts = ({ sales }: { sales: MemberSalesRow }) => (
  <CountRow
    style={styles.counts}
    counts={[
      { name: I18n.t('team.estIncome'), value: moneyText(sales.salesAmountSearch) },
      { name: I18n.t('team.productSales'), value: sales.salesCountSearch },
    ]}
  />
);

const styles = StyleSheet.create({
  counts: { marginHorizontal: 0, borderRadius: 8 },
});

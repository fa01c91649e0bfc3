/*
 * Lists the orders of one room under four tabs: one for all and one for each settlement status
 * named in `states`. The position of a tab decides the filter sent with its page queries, so the
 * order of the titles and the numbers sent have to stay in step.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asNumber } from '@/app/tools/untrusted';
import { OrderCard } from '@/income/orders/OrderCard';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import type { AffiliateOrder } from '@/products/records';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ScrollTab } from '@/ui/tabs/ScrollTab';
import { PrizeApi } from '../PrizeApi';

/** After the tab of all orders, in the order of `settlementStatus`. */
const states = ['active.order.unFinished', 'active.order.finished', 'active.order.refund'] as const;

/** The orders that count for a room, by how far they have come. */
export function RoomOrdersPage({ route }: PageProps<'RoomOrdersPage'>) {
  const roomId = asNumber(route.params?.roomId) ?? 0;
  const renderOrders = (tab: number) => {
    // Tab 0 sends no status and so asks for all orders. The others are one ahead of the status:
    // tab 1 sends 0 and tab 3 sends 2. A title put in between would shift the filters after it.
    const state = tab > 0 ? { settlementStatus: tab - 1 } : {};
    return (
      <PagedList
        api={(query: PageQuery) => PrizeApi.listOrders({ ...query, ...state, roomId })}
        emptyKind="no_order"
        header={
          tab === 0 ? <Text style={styles.note}>{I18n.t('active.order.uptate')}</Text> : <View style={styles.space} />
        }
        placeholder={<ProductRowPlaceholders />}
        renderItem={renderOrder}
      />
    );
  };
  return (
    <View style={Styles.container}>
      <NavBar title={I18n.t('active.order.navTitle')} hideBottomLine />
      <ScrollTab plain titles={[I18n.t('all'), ...states.map((state) => I18n.t(state))]} renderPage={renderOrders} />
    </View>
  );
}

/**
 * Needs nothing from the page, so it stands outside and stays the same function from one render to
 * the next.
 */
const renderOrder = ({ item }: { item: AffiliateOrder }) => <OrderCard order={item} />;

const styles = StyleSheet.create({
  note: { ...Styles.size_10, paddingVertical: 8, paddingHorizontal: 16, textAlign: 'right', color: Colors.gray_999 },
  space: { height: 12 },
});

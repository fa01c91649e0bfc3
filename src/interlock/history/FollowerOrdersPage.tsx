/*
 * Lists the orders that `getFollowerOrders` brings, each drawn as a FollowerOrderCard; the
 * fetching is left to LList.
 */
import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import { LList } from '@/ui/lists/LList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { InterlockApi } from '../InterlockApi';
import type { FollowingBuyOrder } from '../records';
import { FollowerOrderCard } from './FollowerOrderCard';

/** All followers that the user has exchanged coins for. */
export const FollowerOrdersPage = () => (
  <View style={Styles.container}>
    <NavBar title={I18n.t('interlock.myFollow.history')} />
    <LList api={InterlockApi.getFollowerOrders} renderItem={renderOrder} />
  </View>
);

/**
 * Stands outside the component, so the list gets the same function at every render.
 */
const renderOrder = ({ item }: { item: FollowingBuyOrder }) => <FollowerOrderCard order={item} />;

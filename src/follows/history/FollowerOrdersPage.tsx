/*
 * Lists the user's orders of followers: PagedList fetches them through
 * FollowApi.listFollowerOrders, and each becomes a FollowerOrderCard. The placeholders lie on
 * white, like the cards that they stand for.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { FollowApi } from '../FollowApi';
import type { FollowingBuyOrder } from '../records';
import { FollowerOrderCard } from './FollowerOrderCard';

/** All followers that the user has exchanged coins for. */
export const FollowerOrdersPage = ({ navigation }: PageProps<'FollowerOrdersPage'>) => (
  <View style={Styles.container}>
    <NavBar title={I18n.t('interlock.myFollow.history')} />
    <PagedList
      api={FollowApi.listFollowerOrders}
      navigation={navigation}
      placeholder={
        <View style={styles.placeholders}>
          <RowPlaceholders />
        </View>
      }
      renderItem={renderOrder}
    />
  </View>
);

/**
 * Kept outside the page, so that the list gets the same function on every render. The page reads
 * it only when it renders, by which time this constant has been set.
 */
const renderOrder = ({ item }: { item: FollowingBuyOrder }) => <FollowerOrderCard order={item} />;

const styles = StyleSheet.create({
  placeholders: { backgroundColor: Colors.white },
});

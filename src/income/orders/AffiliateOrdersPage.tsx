/*
 * Lists the user's affiliate orders in one tab for all and one for each state, and lets a Marbel
 * switch between personal and team orders. The route's params choose what is open at first; after
 * that `ofTeam` decides which request and which card the lists use. Each tab has a `PagedList`
 * that loads its own pages, while the time of the last update is asked for once, apart from them,
 * and shown above the lists.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { UserModel } from '@/app/session/UserModel';
import { formatDate } from '@/app/tools/dates';
import { asNumber } from '@/app/tools/untrusted';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { ProductApi } from '@/products/ProductApi';
import type { AffiliateOrder } from '@/products/records';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ScrollTab } from '@/ui/tabs/ScrollTab';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { OrderCard } from './OrderCard';
import { ORDER_STATES } from './OrderFrame';
import { TeamOrderCard } from './TeamOrderCard';

type State = {
  /** For a Marbel: whether these are the team's orders. */
  ofTeam: boolean;
  /** The tab that is open at first. */
  tab?: number;
  /** When the server last brought the orders up to date. */
  lastTime?: string;
};

/** The orders that the user earns by, by how far they have come. */
@observer
export class AffiliateOrdersPage extends Component<PageProps<'AffiliateOrdersPage'>, State> {
  /**
   * The params are read only once, when the page is created; params that change later do not move
   * the tabs.
   */
  state: State = {
    ofTeam: asNumber(this.props.route.params?.tabTypeIndex) === 1,
    tab: asNumber(this.props.route.params?.index),
  };

  componentDidMount() {
    ProductApi.getOrderTime().then(
      (answer) => this.setState({ lastTime: answer?.lastTime }),
      () => {}, // the orders themselves say whether the server can be reached
    );
  }

  render() {
    const isMarbel = !!UserModel.userInfo.bossStatus;
    // The state alone is not enough: a route may ask for team orders, but without `bossStatus` the
    // personal ones are shown.
    const ofTeam = isMarbel && this.state.ofTeam;
    // The `key` makes React mount a new `ScrollTab` when the owner changes, so it starts afresh at
    // `defaultIndex` with new lists, instead of keeping those of the other owner.
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('my.affiliateOrder')} hideBottomLine />
        {isMarbel && (
          <TabStrip
            plain
            tabs={[I18n.t('marbel.personalOrder'), I18n.t('marbel.teamOrder')]}
            selected={ofTeam ? 1 : 0}
            onPress={(index) => this._showOrdersOf(index === 1)}
            style={styles.owners}
          />
        )}
        <ScrollTab
          key={String(ofTeam)}
          titles={[I18n.t('all'), ...ORDER_STATES.map((state) => I18n.t(state))]}
          defaultIndex={this.state.tab}
          renderPage={(tab) => this._renderOrders(tab, ofTeam)}
        />
      </View>
    );
  }

  _renderOrders(tab: number, ofTeam: boolean) {
    const load = ofTeam ? ProductApi.listTeamOrders : ProductApi.listOrders;
    // The first tab asks without a state. The others are shifted by one: tab 2 asks for
    // `settlementStatus` 1, which is also the index of its title in `ORDER_STATES`. Whoever
    // reorders those states changes what the tabs ask for.
    const state = tab > 0 ? { settlementStatus: tab - 1 } : {};
    // Team lists show the time in each tab, personal ones only in the first; the others get a
    // small space instead.
    return (
      <PagedList
        api={(query: PageQuery) => load({ ...query, ...state })}
        emptyKind="no_order"
        header={tab === 0 || ofTeam ? this._renderTime() : <View style={styles.space} />}
        placeholder={<ProductRowPlaceholders />}
        renderItem={ofTeam ? renderTeamOrder : renderOrder}
      />
    );
  }

  _renderTime() {
    return <Text style={styles.time}>{`${I18n.t('my.renewedDate')}：${formatDate(this.state.lastTime)}`}</Text>;
  }

  _showOrdersOf(ofTeam: boolean) {
    // Both values are set together, so that the newly mounted tabs open at the first one and not
    // at the index that the route once gave. A press on the owner already shown leaves everything
    // as it is.
    if (ofTeam !== this.state.ofTeam) this.setState({ ofTeam, tab: 0 });
  }
}

/**
 * Both stand outside the class, so the lists get the same function on each rendering.
 */
const renderOrder = ({ item }: { item: AffiliateOrder }) => <OrderCard order={item} />;
const renderTeamOrder = ({ item }: { item: AffiliateOrder }) => <TeamOrderCard order={item} />;

const styles = StyleSheet.create({
  owners: { borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  space: { height: 12 },
  time: { ...Styles.size_10, paddingVertical: 8, paddingHorizontal: 16, textAlign: 'right', color: Colors.gray_999 },
});

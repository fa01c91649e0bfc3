/*
 * Shows the earnings of one tab and one period: cards of figures, as the header of a paged list of
 * sold products. The figures are loaded by `_load` into the shared `earnings`, which the cards
 * read; the products come page by page through `_loadProducts`. Tab and period change through
 * `_show`, which sets the state before it loads, since both loaders read it. A new day, or a
 * choice of what is shown already, goes through `_renew`, which asks for figures and products
 * again.
 */
import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { onNewDay } from '@/app/navigation/onNewDay';
import type { PageProps } from '@/app/navigation/Routes';
import { loadParts } from '@/app/requests/loadParts';
import type { PageQuery } from '@/app/requests/Pager';
import { isTopRole, openTeamHome } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { ChipRow } from '@/ui/buttons/ChipRow';
import { Colors } from '@/ui/Colors';
import { ChoiceButton } from '@/ui/forms/ChoiceButton';
import { PagedList } from '@/ui/lists/PagedList';
import { TryAgain } from '@/ui/loading/TryAgain';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { earnings } from '../earnings';
import { IncomeApi } from '../IncomeApi';
import { PeriodBar } from '../PeriodBar';
import { Period } from '../periods';
import type { IncomeProduct } from '../records';
import { orderTiles, sellerTiles, type Whose } from '../tiles';
import { CardLink } from './CardLink';
import { type Commission, CommissionCard, type Earner } from './CommissionCard';
import { DataCard } from './DataCard';
import { memberTiles } from './memberTiles';
import { SoldProduct } from './SoldProduct';

/** Whose figures each tab shows, and the names that links know the tabs by. */
const tabs: Earner[] = ['all', 'own', 'team'];
/**
 * Matched with `tabs` by place: 'tab2' opens 'own'. An absent or unknown name has the place -1,
 * where there is no tab, so the page opens on 'all'.
 */
const TAB_REFS = ['tab1', 'tab2', 'tab3'];

/** The user's own tab is about orders alone: their place in `commissionKinds`. */
const ORDERS = 1;

/**
 * In the same order as the texts of the chips in `_renderOrders`, since a press there tells only a
 * place.
 */
const orderOwners: Whose[] = ['own', 'team'];

/**
 * `tab` and `period` decide what is loaded, so they change through `_show`. `commission` and
 * `seller` only pick other tiles from figures that are already there, and are set without a
 * request.
 */
type State = {
  tab: Earner;
  period: Period;
  /** What the first tab shows: whose commission, and whose orders. */
  commission: Commission;
  seller: Whose;
  /** Which members' products a Dervan or Marbel sees, as the server numbers them. */
  members: number;
};

/** What the user and the team have earned in a period, in every detail. */
@observer
export class CommissionDataPage extends Component<PageProps<'CommissionDataPage'>, State> {
  /**
   * The name of the tab is read once, when the page is created. Other params for a page that is
   * already open don't move it.
   */
  state: State = {
    tab: tabs[TAB_REFS.indexOf(this.props.route.params?.tabRef ?? '')] ?? 'all',
    period: Period.today,
    commission: { earner: 'all', kind: 0 },
    seller: 'own',
    members: 4,
  };
  private list = createRef<PagedList<IncomeProduct>>();
  private stopListening?: () => void;

  componentDidMount() {
    this._load();
    // Has to be undone on unmounting, or a new day would still call `_renew` on a page that is
    // gone.
    this.stopListening = onNewDay(this._renew);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { tab, period, members } = this.state;
    // `members` isn't part of the list's key but its `query`: another choice of members doesn't
    // mount the list and the cards in its header anew.
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('income.komisiData')} hideBottomLine />
        <View style={styles.top}>
          <TabStrip
            tabs={[I18n.t('all'), I18n.t('income.private'), I18n.t('income.team')]}
            selected={tabs.indexOf(tab)}
            onPress={(index) => this._show({ tab: tabs[index] ?? 'all' })}
          />
          <PeriodBar period={period} onChoose={(period) => this._show({ period })} style={styles.period} />
        </View>
        <PagedList
          key={`${tab} ${period}`} // figures and products begin anew, at the top
          query={members}
          ref={this.list}
          api={this._loadProducts}
          keyOf="goodsId"
          pageSize={10}
          onRefresh={this._load}
          header={this._renderFigures()}
          placeholder={<ProductRowPlaceholders />}
          renderItem={renderProduct}
        />
      </View>
    );
  }

  _renderFigures() {
    // `commission` is for the first tab alone, and is kept while another one is open. The others
    // pass no `onChoose` and have a fixed kind: orders for 'own', the first kind for 'team'. The
    // member tiles join the team's only for all time.
    const { tab, period, commission } = this.state;
    return (
      <View style={styles.cards}>
        {earnings.in[period].missing && <TryAgain carded onPress={this._load} />}
        {tab === 'all' ? (
          <CommissionCard {...commission} period={period} onChoose={(commission) => this.setState({ commission })} />
        ) : (
          <CommissionCard earner={tab} kind={tab === 'own' ? ORDERS : 0} period={period} />
        )}
        {tab === 'team' && (
          <DataCard
            title={I18n.t('income.activeUserData')}
            right={<CardLink text={I18n.t('my.lookDetail')} onPress={openTeamHome} />}
            tiles={period === Period.all ? [...sellerTiles(), ...memberTiles] : sellerTiles()}
            period={period}
          />
        )}
        {this._renderOrders()}
        {this._renderProductsTitle()}
      </View>
    );
  }

  _renderOrders() {
    // On the first tab the chips say whose orders are shown. The other two tabs are named like the
    // owners, so the tab itself is the key into `orderTiles` and `seller` is left aside.
    const { tab, period, seller } = this.state;
    const showOrders = () => NavigationService.navigate('AffiliateOrdersPage');
    return (
      <DataCard
        title={I18n.t('income.orderData')}
        right={tab === 'own' && <CardLink text={I18n.t('income.lookOrderDetail')} onPress={showOrders} />}
        tiles={orderTiles[tab === 'all' ? seller : tab]}
        period={period}
      >
        {tab === 'all' && (
          <ChipRow
            texts={[I18n.t('active.orderStatus.myOrder'), I18n.t('income.teamOrder')]}
            chosen={orderOwners.indexOf(seller)}
            onPress={(index) => this.setState({ seller: orderOwners[index] ?? 'own' })}
          />
        )}
      </DataCard>
    );
  }

  _renderProductsTitle() {
    // The members can be chosen only where `_loadProducts` heeds the choice: on the team's tab,
    // for a top role. The keys go to the server as they are.
    const { tab, members } = this.state;
    const title = I18n.t(tab === 'all' ? 'income.selfProduct' : 'income.product');
    return (
      <View style={styles.products}>
        <Text style={styles.title}>{title}</Text>
        {tab === 'team' && isTopRole() && (
          <ChoiceButton
            white
            title={title}
            choices={[
              { key: 4, name: I18n.t('all') },
              { key: 2, name: I18n.t('team.Tollan') },
              { key: 3, name: I18n.t('team.Wenlo') },
            ]}
            chosen={members}
            onChoose={(members) => this.setState({ members })}
          />
        )}
      </View>
    );
  }

  /** Whoever chooses again what is shown already wants newer figures. */
  _show(choice: Partial<Pick<State, 'tab' | 'period'>>) {
    const { tab, period } = this.state;
    const next = { tab, period, ...choice };
    const isShown = next.tab === tab && next.period === period;
    // Both run once the new state is in place; called directly, `_load` could still ask for the
    // period that was left. After a real change `_load` is enough, because the list gets another
    // key and begins anew by itself. With the same key it has to be told, which `_renew` does.
    this.setState(next, isShown ? this._renew : this._load);
  }

  /**
   * Passed on as a bare function, hence the arrow. The check matters for a new day that begins
   * while nobody is logged in: nothing is asked for then.
   */
  _renew = () => {
    if (!UserModel.isLogin) return;
    this._load();
    this.list.current?.renew();
  };

  _load = () => {
    const { period } = this.state;
    // For all time there is no history to load, and the cards offer no trend there.
    const history = period === Period.all ? [] : [earnings.history[period]];
    return loadParts(this.props.navigation, earnings.in[period], ...history);
  };

  _loadProducts = (query: PageQuery) => {
    const { tab, period, members } = this.state;
    // The first two tabs list the user's own products, so they send 1. On the team's tab a top
    // role sends what was chosen, 4 at first, and everyone else sends 2.
    const objectType = tab !== 'team' ? 1 : isTopRole() ? members : 2;
    return IncomeApi.listProducts({ ...query, filterType: period, objectType });
  };
}

/**
 * Stands outside the class, so that the list gets the same function on each render.
 */
const renderProduct = ({ item }: { item: IncomeProduct }) => <SoldProduct product={item} />;

const styles = StyleSheet.create({
  top: { backgroundColor: Colors.white },
  period: { minHeight: 44, paddingHorizontal: 16 },
  cards: { gap: 12, padding: 12 },
  products: { ...Styles.between, gap: 8, minHeight: 28, marginTop: 4, paddingHorizontal: 4 },
  title: { ...Styles.size_16, flexShrink: 1, fontWeight: '600' },
});

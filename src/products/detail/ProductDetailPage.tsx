/*
 * Loads one product and lays its details out as the header of a paged list of similar products.
 * The page starts with what knownProducts holds, and _load then fetches the full record, the best
 * sellers and, for a logged-in user, the exclusive rate, each landing in the state on its own. The
 * bars and the ordering part lie beside the list and appear once there is a product. Buttons in
 * the bottom bar reach the ordering part through the page, by way of a ref. A failure takes over
 * the whole page only when there is no product to show.
 */
import { Component, createRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { DownloadManager } from '@/app/downloads/DownloadManager';
import { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { whenElsewhere } from '@/app/navigation/whenElsewhere';
import { onceForEachUser } from '@/app/navigation/whenShown';
import { onlyLatest } from '@/app/requests/onlyLatest';
import type { PageQuery } from '@/app/requests/Pager';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { asNumber, asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { PagedList } from '@/ui/lists/PagedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { LoadingGif } from '@/ui/loading/LoadingGif';
import { NavBar } from '@/ui/NavBar';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { renderProductCard } from '../card/ProductCard';
import { knownProducts } from '../knownProducts';
import { ProductApi } from '../ProductApi';
import { type BrokerageRate, DISCONTINUED, type GoodsInfo, type HotUser } from '../records';
import { SampleOrdering } from '../sample/SampleOrdering';
import { DetailBar } from './DetailBar';
import { DetailSections } from './DetailSections';
import { GoodBottom } from './GoodBottom';
import { ProductOutline } from './ProductOutline';

type State = {
  /** At first what its card knew of the product. */
  data?: GoodsInfo;
  /** Whether the server has told all of it. */
  loaded: boolean;
  /**
   * True after a load failed while the full record was still missing. A failed refresh of a fully
   * loaded page leaves it false.
   */
  failed: boolean;
  /** Missing until it is known whether there are any. */
  hotUserList?: HotUser[];
  /**
   * Undefined until an answer comes, and again from the start of each _load.
   */
  brokerageRate?: BrokerageRate | null;
  /**
   * Switched by the bottom bar through _showVerifying. While it is true, a loading picture with a
   * text is shown.
   */
  verifying: boolean;
};

/** One product: what it earns, who sells it, how to promote it, and others like it. */
export class ProductDetailPage extends Component<PageProps<'ProductDetailPage'>, State> {
  /**
   * Falls back to 0 when the route brings no usable id, so the requests have a goodsId in any
   * case. It has to stand above state, because fields are set in order and state already looks the
   * product up by this id.
   */
  private query = { goodsId: asNumber(this.props.route.params?.id) ?? 0 };
  state: State = {
    data: knownProducts.find(this.query.goodsId),
    loaded: false,
    failed: false,
    verifying: false,
  };
  /**
   * Wrapped once per page and not per call, so that repeated loads go through the same wrapper.
   */
  private loadInfo = onlyLatest(ProductApi.get);
  private loadRate = onlyLatest(ProductApi.getExclusiveRate);
  private scrolled = new ScrollOffset();
  /**
   * Empty until there is a product, because SampleOrdering is rendered only with one.
   */
  private ordering = createRef<SampleOrdering>();
  private stopListening: (() => void)[] = [];
  /**
   * Tells a load that is still waiting that the page has gone.
   */
  private closed = false;

  componentDidMount() {
    DownloadManager.clearData();
    // The first listener starts the loading, as nothing else here calls _load at mount. The second
    // loads again only if the last attempt left the page in failure. Both return a function that
    // ends them, which unmounting calls.
    this.stopListening = [
      onceForEachUser(this.props.navigation, this._load),
      whenElsewhere(() => this.state.failed && this._load()),
    ];
  }

  componentWillUnmount() {
    // Set before anything else, so that an answer arriving later can't replace a page that the
    // user has since opened.
    this.closed = true;
    for (const stop of this.stopListening) stop();
    DownloadManager.clearData();
  }

  render() {
    const { data, loaded, failed, verifying } = this.state;
    // With a product from knownProducts the page stays up and the header shows the failure
    // instead.
    if (failed && !data) return this._renderFailure();
    // The refresh of the list asks for the product's record again, but not for the best sellers or
    // the rate, which _load alone fetches.
    return (
      <View style={Styles.container}>
        <PagedList
          api={this._loadSimilar}
          onRefresh={this._loadInfo}
          numColumns={2}
          header={this._renderHeader()}
          caption={<Text style={styles.similar}>{I18n.t('goods.bestSellerCategory')}</Text>}
          placeholder={<View />} // in the place of a spinner
          ListEmptyComponent={null}
          renderItem={renderProductCard}
          renderScrollComponent={this.scrolled.renderScroll}
        />
        <DetailBar data={data} scrolled={this.scrolled.value} />
        {data?.status === DISCONTINUED && <Text style={styles.gone}>{I18n.t('goods.goodsDisContinued')}</Text>}
        {data && (
          <GoodBottom
            data={data}
            loaded={loaded}
            crawlId={asText(this.props.route.params?.crawlId)}
            navigation={this.props.navigation}
            onRefresh={this._loadInfo}
            onVerifying={this._showVerifying}
            onChoose={this._chooseVariant}
          />
        )}
        {data && (
          <SampleOrdering
            ref={this.ordering}
            product={data}
            navigation={this.props.navigation}
            onRefresh={this._loadInfo}
          />
        )}
        {verifying && <LoadingGif text={I18n.t('goods.verifyQualification')} />}
      </View>
    );
  }

  _renderFailure() {
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('goods.productDetail')} />
        <EmptyState kind="load_failed" onButtonPress={this._loadInfo} />
      </View>
    );
  }

  _renderHeader() {
    const { data, loaded, failed, hotUserList, brokerageRate } = this.state;
    // Even an empty imgList counts, since an empty array is truthy. Without the full record and
    // without that field, the tall spinner fills the space below the first sections.
    const knowsAll = loaded || data?.imgList;
    return (
      <>
        {data ? (
          <DetailSections
            data={data}
            loading={!loaded && !failed}
            hotUserList={hotUserList}
            brokerageRate={brokerageRate}
          />
        ) : (
          <ProductOutline />
        )}
        {failed && <EmptyState kind="load_failed" onButtonPress={this._loadInfo} style={styles.failure} />}
        {!knowsAll && !failed && <ActivityIndicator color={Colors.gray_999} style={styles.rest} />}
      </>
    );
  }

  /**
   * Turns a rejection into a value, so that one await yields either the product or the failure.
   * Code -1 keeps the page and marks the failure. Another failure, or an answer without an id,
   * replaces this page with EmptyPage.
   */
  _loadInfo = async () => {
    // Read before it is cleared in the next step, because _fail has to know whether the attempt
    // before this one had failed already.
    const { failed } = this.state;
    this.setState({ failed: false });
    const answer = await this.loadInfo(this.query).catch((failure: RequestFailure) => failure);
    if (this.closed) return;
    if (answer instanceof RequestFailure && answer.code === -1) return this._fail(failed);
    if (answer instanceof RequestFailure || !answer?.id)
      return NavigationService.replacePage(this.props.route, 'EmptyPage');
    // Kept for the next opening of this product, which then begins with the full record instead of
    // what a card knew.
    knownProducts.keep(answer);
    this.setState({ data: answer, loaded: true });
  };

  /** What the page shows stays. That it isn't all is said once. */
  _fail(isSaid: boolean) {
    // With a product on screen, the first failure brings a toast. If a retry fails as well, isSaid
    // is true and the page stays silent. A page that lies behind another one doesn't speak up
    // either.
    const { data, loaded } = this.state;
    if (data && !isSaid && this.props.navigation.isFocused()) Toast.info(I18n.t('component.loadFailed'));
    this.setState({ failed: !loaded });
  }

  /**
   * The page's own query is spread last, so the goodsId is the one of this product whatever the
   * paging query holds.
   */
  _loadSimilar = (query: PageQuery) => ProductApi.listSimilar({ ...query, ...this.query });

  _load = () => {
    // The product stays on screen while it loads anew. The rate is cleared, because it belongs to
    // a user and would otherwise outlast a change of user or a logout.
    this.setState({ loaded: false, brokerageRate: undefined });
    this._loadInfo();
    // Asks for 22, more than the sheet's 20 rows, so that the sheet can tell when there are
    // others. An empty list after a failure means "none", whereas undefined means "not known yet".
    ProductApi.listTopSellers({ page: 1, limit: 22, ...this.query })
      .then(({ list }) => this.setState({ hotUserList: list ?? [] }))
      .catch(() => this.setState({ hotUserList: [] })); // the page does without them
    // The record and the sellers are for everybody. What follows needs a user.
    if (!UserModel.isLogin) return;
    updateUserInfo();
    this.loadRate(this.query).then(
      (brokerageRate) => this.setState({ brokerageRate }),
      () => {}, // no exclusive commission is shown then
    );
  };

  /**
   * Does nothing while there is no product, as the ref is empty then.
   */
  _chooseVariant = (isFree: boolean) => this.ordering.current?.choose(isFree);

  _showVerifying = (verifying: boolean) => this.setState({ verifying });
}

const styles = StyleSheet.create({
  failure: { paddingTop: 24 },
  /** Keeps the similar products out of sight, which what is still to come would push away. */
  rest: { justifyContent: 'flex-start', height: 800, paddingTop: 24 },
  similar: { ...Styles.size_16, marginTop: 16, marginBottom: 8, marginHorizontal: 16, fontWeight: '600' },
  gone: {
    ...Styles.size_12,
    padding: 8,
    textAlign: 'center',
    color: Colors.gray_666,
    backgroundColor: Colors.gray_E5E5E5,
  },
});

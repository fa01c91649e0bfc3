import { Component, createRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { DownloadManager } from '@/app/downloads/DownloadManager';
import { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { asNumber, asText } from '@/app/navigation/params';
import type { PageProps } from '@/app/navigation/Routes';
import { onlyLatest } from '@/app/requests/onlyLatest';
import type { PageQuery } from '@/app/requests/Pager';
import { headerHeight, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { Colors } from '@/ui/Colors';
import { Footer } from '@/ui/lists/Footer';
import { LList } from '@/ui/lists/LList';
import { LoadingGif } from '@/ui/loading/LoadingGif';
import { NavBar } from '@/ui/NavBar';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { renderProductCard } from '../card/HomeListItemView';
import { ProductApi } from '../ProductApi';
import { type BrokerageRate, DISCONTINUED, type GoodsInfo, type HotUser } from '../records';
import { SampleOrdering } from '../sample/SampleOrdering';
import { asProduct } from './asProduct';
import { DetailBar } from './DetailBar';
import { DetailSections } from './DetailSections';
import { GoodBottom } from './GoodBottom';

type State = {
  /** Until the server has answered, what the page was opened with. */
  data?: GoodsInfo;
  networkError: boolean;
  hasSimilar: boolean;
  hotUserList: HotUser[];
  brokerageRate?: BrokerageRate | null;
  showVideo: boolean;
  verifying: boolean;
  /** Whether the product's pictures are still below the page header. */
  overPicture: boolean;
};

/** One product: what it earns, who sells it, how to promote it, and others like it. */
export class ProductDetailPage extends Component<PageProps<'GoodDetail'>, State> {
  state: State = {
    data: asProduct(this.props.route.params?.data),
    networkError: false,
    hasSimilar: false,
    hotUserList: [],
    showVideo: false,
    verifying: false,
    overPicture: true,
  };
  private query = { goodsId: asNumber(this.props.route.params?.id) ?? 0 };
  private loadInfo = onlyLatest(ProductApi.api_good_info);
  private ordering = createRef<SampleOrdering>();
  private videoTimer?: ReturnType<typeof setTimeout>;
  private closed = false;

  componentDidMount() {
    this.videoTimer = setTimeout(() => this.setState({ showVideo: true }), 1000);
    DownloadManager.clearData();
    this._loadAnew();
    ProductApi.api_goods_hot_user({ page: 1, limit: 22, ...this.query }).then(
      ({ list }) => this.setState({ hotUserList: list ?? [] }),
      () => {}, // the page does without them
    );
    if (UserModel.isLogin) this._loadForUser();
  }

  componentWillUnmount() {
    this.closed = true;
    clearTimeout(this.videoTimer);
    DownloadManager.clearData();
    LoadingToast.hide();
  }

  render() {
    const { data, networkError, verifying, overPicture } = this.state;
    if (networkError) return this._renderNetworkError();
    return (
      <View style={Styles.container}>
        <LList
          api={this._loadSimilar}
          onRefresh={this._loadInfo}
          numColumns={2}
          header={this._renderHeader()}
          ListEmptyComponent={null}
          renderItem={renderProductCard}
          onScroll={this._watchScroll}
        />
        <DetailBar data={data} overPicture={overPicture} />
        {data?.status === DISCONTINUED && <Text style={styles.gone}>{I18n.t('goods.goodsDisContinued')}</Text>}
        {data && (
          <GoodBottom
            data={data}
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

  _renderNetworkError() {
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('goods.productDetail')} />
        <Footer noType="load_failed" onButtonPress={this._loadAnew} />
      </View>
    );
  }

  _renderHeader() {
    const { data, hasSimilar, hotUserList, brokerageRate, showVideo } = this.state;
    if (!data) return <View style={styles.loading} />;
    return (
      <View style={styles.header}>
        <DetailSections data={data} hotUserList={hotUserList} brokerageRate={brokerageRate} showVideo={showVideo} />
        {hasSimilar && <Text style={styles.similar}>{I18n.t('goods.bestSellerCategory')}</Text>}
      </View>
    );
  }

  _loadAnew = () => {
    this.setState({ networkError: false });
    LoadingToast.show();
    this._loadInfo();
  };

  _loadInfo = async () => {
    const answer = await this.loadInfo(this.query).catch((failure: RequestFailure) => failure);
    if (this.closed) return;
    LoadingToast.hide();
    if (answer instanceof RequestFailure && answer.code === -1) return this.setState({ networkError: true });
    const data = answer instanceof RequestFailure ? undefined : asProduct(answer);
    if (data) return this.setState({ data });
    this.closed = true; // a call that this one has overtaken ends too
    this.props.navigation.replace('EmptyPage');
  };

  _loadSimilar = async (query: PageQuery) => {
    const result = await ProductApi.api_goods_same_type_list({ ...query, ...this.query });
    if (result.list.length > 0) this.setState({ hasSimilar: true });
    return result;
  };

  /** What depends on who the user is. */
  _loadForUser() {
    updateUserInfo();
    ProductApi.goodsBrokerageRate(this.query).then(
      (brokerageRate) => this.setState({ brokerageRate }),
      () => {}, // no exclusive commission is shown then
    );
  }

  _watchScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const overPicture = nativeEvent.contentOffset.y < SCREEN_WIDTH - headerHeight;
    if (overPicture !== this.state.overPicture) this.setState({ overPicture });
  };

  _chooseVariant = (isFree: boolean) => this.ordering.current?.choose(isFree);

  _showVerifying = (verifying: boolean) => this.setState({ verifying });
}

const styles = StyleSheet.create({
  /** Keeps the similar products out of sight until the product itself is there. */
  loading: { height: SCREEN_HEIGHT },
  header: { marginBottom: 8 },
  similar: { ...Styles.size_16, marginTop: 16, marginHorizontal: 16, fontWeight: '600' },
  gone: {
    ...Styles.size_12,
    padding: 8,
    textAlign: 'center',
    color: Colors.gray_666,
    backgroundColor: Colors.gray_E5E5E5,
  },
});

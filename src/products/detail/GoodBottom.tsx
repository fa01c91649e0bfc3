/*
 * Draws the bar at the foot of a product's page and carries out the change of favourite. The
 * product itself belongs to the page: after a change the bar asks for it again through onRefresh,
 * and until a new record object arrives its own state says whether the heart is set. Sampling is
 * left to SampleButton and adding to addToShowcase.
 */
import { Component } from 'react';
import { Image, StyleSheet } from 'react-native';
import { NO_ANSWER, SESSION_ENDED } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { codeOf } from '@/app/requests/codeOf';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { LoginHelper } from '@/app/session/LoginHelper';
import { addToShowcase } from '@/products/showcase/addToShowcase';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Toast } from '@/ui/overlays/Toast';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ProductApi } from '../ProductApi';
import { DISCONTINUED, type GoodsInfo } from '../records';
import { SampleButton } from '../sample/SampleButton';

type Props = {
  data: GoodsInfo;
  /** Until all is known of the product, it can only be added. */
  loaded: boolean;
  /**
   * Goes only to addToShowcase; render takes it out of what SampleButton gets.
   */
  crawlId?: string;
  navigation: PageProps<'ProductDetailPage'>['navigation'];
  /**
   * Has to bring a new data object, since the remembered change lapses by identity and not by
   * content.
   */
  onRefresh: () => void;
  onVerifying: (verifying: boolean) => void;
  onChoose: (isFree: boolean) => void;
};

/**
 * Empty until a change has succeeded. It needn't be cleared, because it stops counting as soon as
 * data is another object.
 */
type State = {
  /** The record as it was before the last change, and what it will say. The new one is on its way. */
  changed?: { data: GoodsInfo; isFavourite: boolean };
};

/** What a creator can do with a product: keep it as a favourite, ask for a sample, add it to the showcase. */
export class GoodBottom extends Component<Props, State> {
  state: State = {};

  render() {
    // What is left in sample is navigation, onRefresh, onVerifying and onChoose, passed on as they
    // are.
    const { data, crawlId, loaded, ...sample } = this.props;
    const { changed } = this.state;
    // The remembered change counts only for the very record it was made on; for any other, an id
    // in goodsCollect means favourite.
    const isFavourite = changed?.data === data ? changed.isFavourite : Boolean(data.goodsCollect?.id);
    const isGone = data.status === DISCONTINUED;
    // A card's record that already has a productLink can be added before loading ends. A
    // discontinued product can't be added, loaded or not.
    const canAdd = !isGone && !!(loaded || data.productLink);
    return (
      <PageFoot style={styles.bar} accessibilityRole="toolbar">
        <UIButton
          style={styles.favourite}
          accessibilityRole="switch"
          aria-checked={isFavourite}
          disabled={!loaded}
          onPress={this._toggleFavourite}
        >
          <Image source={isFavourite ? pictures.favourite : pictures.noFavourite} />
          <Text style={styles.label}>{I18n.t('goods.collection')}</Text>
        </UIButton>
        {(data.sampleStockStatus || !loaded) && (
          <SampleButton product={data} disabled={isGone || !loaded} {...sample} />
        )}
        <UIButton
          style={[styles.add, !canAdd && styles.off]}
          disabled={!canAdd}
          onPress={() => addToShowcase(data, { crawlId })}
        >
          <Text style={[canAdd ? styles.addText : styles.offText, isGone && Styles.size_12]}>
            {I18n.t(isGone ? 'error.606' : 'add')}
          </Text>
        </UIButton>
      </PageFoot>
    );
  }

  _toggleFavourite = oneAtATime(async () => {
    // Stops before any request if checkLogin says no.
    if (!LoginHelper.checkLogin()) return;
    const { data, onRefresh } = this.props;
    // The record is still the one from before the last change, so its goodsCollect is out of date
    // and would repeat the same request. Only the refresh is asked for again.
    if (data === this.state.changed?.data) return onRefresh();
    // This is the id of the favourite entry, not of the product. With 57, the request deletes
    // [57]; without one, the product's own id is added.
    const favourite = data.goodsCollect?.id;
    const code = await codeOf(
      favourite ? ProductApi.deleteFavourites([favourite]) : ProductApi.addFavourite({ goodsId: data.id }),
    );
    // An ended session gets no message here and no refresh.
    if (code === SESSION_ENDED) return;
    // Uses the data read before the request, so the change stays tied to the record that was
    // pressed even if another has arrived since.
    if (code === 0) this.setState({ changed: { data, isFavourite: !favourite } });
    if (code === 0 || code === NO_ANSWER) onRefresh(); // it shows whether it has arrived
    // Without an answer the outcome is unknown, so neither success nor failure is claimed.
    if (code === NO_ANSWER) Toast.info(I18n.t('error.mayHaveArrived'));
    else if (favourite) Toast.info(I18n.t(code ? 'goods.removeCollectionFailed' : 'goods.removeCollection'));
    else Toast.info(I18n.t(code ? 'goods.collectionFailed' : 'goods.removeCollectionSuccess'));
  });
}

const pictures = {
  favourite: require('@/res/good/select_favorite.png'),
  noFavourite: require('@/res/good/favorite.png'),
};

const styles = StyleSheet.create({
  bar: { ...Styles.row, gap: 10, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2, backgroundColor: Colors.white },
  favourite: { ...Styles.center, minWidth: 56, height: 44 },
  label: { ...Styles.size_10 },
  add: { ...Styles.center, flex: 1, height: 44, borderRadius: 4, backgroundColor: Colors.red_FA0C43 },
  addText: { color: Colors.white },
  off: { backgroundColor: Colors.disabled },
  offText: { textAlign: 'center', color: Colors.gray_999 },
});

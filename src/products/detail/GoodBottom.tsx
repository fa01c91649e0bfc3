import { Component } from 'react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { succeeds } from '@/app/requests/succeeds';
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
  crawlId?: string;
  navigation: PageProps<'GoodDetail'>['navigation'];
  onRefresh: () => void;
  onVerifying: (verifying: boolean) => void;
  onChoose: (isFree: boolean) => void;
};

/** What a creator can do with a product: keep it as a favourite, ask for a sample, add it to the showcase. */
export class GoodBottom extends Component<Props> {
  /** The record as it was before the last change. The new one is on its way. */
  private outdated?: GoodsInfo;

  render() {
    const { data, crawlId, loaded, ...sample } = this.props;
    const isFavourite = Boolean(data.goodsCollect?.id);
    const isGone = data.status === DISCONTINUED;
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
          style={[styles.add, isGone && styles.gone]}
          disabled={isGone}
          onPress={() => addToShowcase(data, { crawlId })}
        >
          <Text style={isGone ? styles.goneText : styles.addText}>{I18n.t(isGone ? 'error.606' : 'add')}</Text>
        </UIButton>
      </PageFoot>
    );
  }

  _toggleFavourite = oneAtATime(async () => {
    if (!LoginHelper.checkLogin()) return;
    const { data, onRefresh } = this.props;
    if (data === this.outdated) return onRefresh();
    const favourite = data.goodsCollect?.id;
    const done = await succeeds(
      favourite
        ? ProductApi.api_goods_collect_delete([favourite])
        : ProductApi.api_goods_collect_save({ goodsId: data.id }),
    );
    if (done) {
      this.outdated = data;
      onRefresh();
    }
    if (favourite) Toast.info(I18n.t(done ? 'goods.removeCollection' : 'goods.removeCollectionFailed'));
    else Toast.info(I18n.t(done ? 'goods.removeCollectionSuccess' : 'goods.collectionFailed'));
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
  gone: { backgroundColor: Colors.disabled },
  goneText: { ...Styles.size_12, textAlign: 'center', color: Colors.gray_999 },
});

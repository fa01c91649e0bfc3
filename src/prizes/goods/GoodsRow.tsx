/*
 * Draws one product of a room's list: picture with badges, price and sales, what the user earns,
 * and a button for adding it. The row keeps no state; the page works out `place` and `status` and
 * gets the press back through `onAdd`. A status other than 0 only outlines the button, which can
 * still be pressed, so a product can be added again. A press on the row itself opens the product
 * under its `goodsId`.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import { openProduct } from '@/products/card/openProduct';
import { ProductRow } from '@/products/card/ProductRow';
import { soldText } from '@/products/card/productTexts';
import { productEarnAmount } from '@/products/productEarnAmount';
import { PillButton } from '@/ui/buttons/PillButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { RoomGoods } from '../records';
import { ShowcaseStatus } from './showcaseStatus';

type Props = {
  goods: RoomGoods;
  /** In its section, from 1 on. */
  place: number;
  /** One of `ShowcaseStatus`, once it is under way. */
  status?: number;
  /**
   * Called on each press, whatever the status is. What follows from it, such as a new `status`, is
   * up to the page.
   */
  onAdd: () => void;
};

/** A product for the showcase, and whether it is there. */
export const GoodsRow = ({ goods, place, status, onAdd }: Props) => (
  <View style={styles.row}>
    <ProductRow
      product={goods}
      pictureSize={SIZE}
      badge={<Badges place={place} status={status} />}
      right={<PillButton outlined={!!status} title={I18n.t('add')} onPress={onAdd} />}
      onPress={() => openProduct({ ...goods, id: goods.goodsId, status: undefined })} // a product's own status is another
    >
      <Text style={styles.price} numberOfLines={1}>
        {[moneyText(goods.saleMinPrice), soldText(goods)].filter(Boolean).join(' | ')}
      </Text>
      <Text style={styles.price}>
        {I18n.t('active.smartPallet.get')} <Text style={styles.earnings}>{moneyText(productEarnAmount(goods))}</Text>
      </Text>
    </ProductRow>
  </View>
);

/** They lie over the picture. */
const Badges = ({ place, status }: Pick<Props, 'place' | 'status'>) => (
  <View style={styles.badges}>
    {status === ShowcaseStatus.added && (
      <Veil picture={require('@/res/activity/in_showcase.png')} label={I18n.t('completed')} />
    )}
    {status === ShowcaseStatus.inCheck && (
      <Veil picture={require('@/res/activity/in_check.png')} label={I18n.t('mission.verified')} />
    )}
    <ImageBackground source={require('@/res/activity/place.png')} style={styles.place}>
      <Text style={styles.number}>{place}</Text>
    </ImageBackground>
  </View>
);

/**
 * Darkens the whole picture and centres a mark on it. The mark is an image with its words drawn
 * in, so `label` says the same to a screen reader.
 */
const Veil = ({ picture, label }: { picture: number; label: string }) => (
  <View style={styles.veil}>
    <Image source={picture} accessibilityLabel={label} />
  </View>
);

/**
 * Side of the picture and of the box with the badges. Both have to agree, or the veil would cover
 * too little or too much. The styles below read it while the module loads, so it has to stand
 * above them.
 */
const SIZE = 88;

/**
 * `veil` fills the `badges` box, and `place` is positioned in the same box, so neither moves the
 * other. The place comes later in the markup and therefore lies on top of the veil, where its
 * number stays readable.
 */
const styles = StyleSheet.create({
  row: { marginBottom: 8, marginHorizontal: 12 },
  price: { ...Styles.size_12, color: Colors.white },
  earnings: { ...Styles.size_16, fontWeight: '700', color: Colors.red_FF5263 },
  badges: { width: SIZE, height: SIZE },
  veil: { ...StyleSheet.absoluteFill, ...Styles.center, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  place: { position: 'absolute', top: 0, left: 6, width: 20, height: 24, alignItems: 'center' },
  number: { ...Styles.size_12, marginTop: 2, fontWeight: '700', color: Colors.white },
});

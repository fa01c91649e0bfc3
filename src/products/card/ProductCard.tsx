/*
 * Lays out one product for a two-column grid in the colours of the surrounding Look. On a light
 * page the tag and the earnings stand above the name; on a dark one CommissionLine stands below it
 * instead, and the price gets the upper bound too. A press on the card goes through openProduct,
 * which stores the record before it navigates, while the add button hands the record to
 * addToShowcase.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { getPrice } from '@/app/tools/money';
import { addToShowcase } from '@/products/showcase/addToShowcase';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Look } from '@/ui/Look';
import { CardFace, PressableCard } from '@/ui/PressableCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsInfo } from '../records';
import { CommissionLine } from './CommissionLine';
import { EarnText } from './EarnText';
import { GoodsCommissionTag } from './GoodsCommissionTag';
import { openProduct } from './openProduct';
import { soldText, soldThisWeekText } from './productTexts';

/**
 * These are compared shallowly by memo, so a product changed in place is not drawn again. A change
 * of Look still redraws the card, because context passes through memo.
 */
type Props = {
  item: GoodsInfo;
  /** The place in the list, which says in which of the two columns the card stands. */
  index: number;
  /** Tells the sales of the last seven days rather than all. */
  showSevenDSalse?: boolean;
  /** Stands before what the user earns. */
  earnLabel?: string;
  hideAdd?: boolean;
};

/** A product in a grid of two columns. On a dark page it tells the commission in a line of its own. */
export const ProductCard = memo(function ProductCard(props: Props) {
  // The remainder of index by 2 picks the column: 4 stands left, 5 right. A list with a header has
  // to count the products alone, or the margins change sides.
  const { item, index, showSevenDSalse, earnLabel, hideAdd } = props;
  // The card and text colours are set inline because they are known only at render time, unlike
  // the style sheet below, which is built once when the module loads.
  const { isDark, text, card } = useContext(Look);
  return (
    <PressableCard
      style={[styles.card, { backgroundColor: card }, index % 2 ? styles.right : styles.left]}
      onPress={() => openProduct(item)}
    >
      <CardFace>
        <Picture url={item.productImage} askWidth={500} style={styles.picture} />
        {!isDark && (
          <>
            <GoodsCommissionTag viewStyle={styles.line} />
            <EarnText product={item} label={earnLabel} style={styles.line} />
          </>
        )}
        <Text style={[styles.name, { color: text }]} numberOfLines={2}>
          {item.productName}
        </Text>
        {isDark && <CommissionLine product={item} />}
        <Text style={[styles.price, isDark && Styles.size_12, { color: text }]} numberOfLines={1}>
          {getPrice(item.saleMinPrice, isDark ? item.saleMaxPrice : undefined)}
        </Text>
        <Text style={styles.sold} numberOfLines={1}>
          {showSevenDSalse ? soldThisWeekText(item) : soldText(item)}
        </Text>
      </CardFace>
      {!hideAdd && (
        <UIButton style={styles.add} onPress={() => addToShowcase(item)}>
          <View style={styles.addFace}>
            <Text style={styles.addText}>{I18n.t('add')}</Text>
          </View>
        </UIButton>
      )}
    </PressableCard>
  );
});

/** For the grids that show every product alike. */
export const renderProductCard = ({ item, index }: { item: GoodsInfo; index: number }) => (
  <ProductCard item={item} index={index} />
);

/**
 * The add button's padding widens the area that takes the touch without moving what is seen. The
 * red face is 28 high and the padding adds 8 above and below, which makes 44. The margin of -2
 * leaves a visible gap of 6 above the face, and the margin of -8 cancels the card's bottom
 * padding, so 8 remain below it. Change these numbers together.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginBottom: 8,
    paddingBottom: 8,
    borderRadius: 4,
    overflow: 'hidden',
  },
  left: { marginLeft: 16, marginRight: 4 },
  right: { marginLeft: 4, marginRight: 16 },
  picture: { width: '100%', aspectRatio: 1, marginBottom: 8 },
  line: { marginHorizontal: 8 },
  name: { ...Styles.size_12, height: 32, marginHorizontal: 8, marginTop: 4 },
  price: { ...Styles.size_14, marginTop: 4, marginHorizontal: 8, fontWeight: '600' },
  sold: { ...Styles.size_10, height: 14, marginTop: 2, marginHorizontal: 8, color: Colors.gray_999 },
  add: { marginTop: -2, marginBottom: -8, paddingVertical: 8, paddingHorizontal: 8 },
  addFace: { ...Styles.center, height: 28, borderRadius: 2, backgroundColor: Colors.red_FA0C43 },
  addText: { ...Styles.size_12, color: Colors.white },
});

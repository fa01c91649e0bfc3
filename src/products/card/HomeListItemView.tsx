/*
 * Lays out one product as a white card for a two-column grid: picture, tag, earnings, name, lowest
 * price, sales and a button for the showcase. A press on the card goes through openProduct, which
 * keeps the record in knownProducts before it navigates, so that the page has something to show at
 * once. The add button hands the same record to addToShowcase. The card holds no state, so its
 * look follows from its props and from what EarnText observes.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import { addToShowcase } from '@/products/showcase/addToShowcase';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsInfo } from '../records';
import { EarnText } from './EarnText';
import { GoodsCommissionTag } from './GoodsCommissionTag';
import { openProduct } from './openProduct';
import { soldText, soldThisWeekText } from './productTexts';

/**
 * The card is wrapped in memo, which compares these props shallowly: a changed product has to come
 * as a new object, and an itemStyle built anew at each render defeats the saving.
 */
type Props = {
  item: GoodsInfo;
  /** The place in the list, which says in which of the two columns the card stands. */
  index: number;
  itemStyle?: StyleProp<ViewStyle>;
  /** Tells the sales of the last seven days rather than all. */
  showSevenDSalse?: boolean;
  /** Stands before what the user earns. */
  earnLabel?: string;
  hideAdd?: boolean;
};

/** The product card of every grid of two columns. */
export const HomeListItemView = memo(function HomeListItemView(props: Props) {
  // An even index takes the left margins and an odd one the right: 0 and 1 make the first row, 2
  // and 3 the second.
  const { item, index, itemStyle, showSevenDSalse, earnLabel, hideAdd } = props;
  return (
    <UIButton
      style={[styles.card, index % 2 ? styles.right : styles.left, itemStyle]}
      onPress={() => openProduct(item)}
    >
      <Picture url={item.productImage} askWidth={500} style={styles.picture} />
      <GoodsCommissionTag viewStyle={styles.line} />
      <EarnText product={item} label={earnLabel} style={styles.line} />
      <Text style={styles.name} numberOfLines={2}>
        {item.productName}
      </Text>
      <Text style={styles.price}>{moneyText(item.saleMinPrice)}</Text>
      <Text style={styles.sold} numberOfLines={1}>
        {showSevenDSalse ? soldThisWeekText(item) : soldText(item)}
      </Text>
      {!hideAdd && (
        <UIButton style={styles.add} onPress={() => addToShowcase(item)}>
          <Text style={styles.addText}>{I18n.t('add')}</Text>
        </UIButton>
      )}
    </UIButton>
  );
});

/** For the grids that show every product alike. */
export const renderProductCard = ({ item, index }: { item: GoodsInfo; index: number }) => (
  <HomeListItemView item={item} index={index} />
);

/**
 * Both columns give up 20 to margins, 16 at the screen's edge and 4 in the middle, so the cards
 * get equal widths with a gap of 8. The name keeps a height of 32 even when it fills one line, so
 * neighbours stay level.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginBottom: 8,
    paddingBottom: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  left: { marginLeft: 16, marginRight: 4 },
  right: { marginLeft: 4, marginRight: 16 },
  picture: { width: '100%', aspectRatio: 1, marginBottom: 8 },
  line: { marginHorizontal: 8 },
  name: { ...Styles.size_12, height: 32, marginHorizontal: 8, marginTop: 4 },
  price: { ...Styles.size_14, marginTop: 4, marginHorizontal: 8, fontWeight: '600' },
  sold: { ...Styles.size_10, height: 14, marginTop: 2, marginHorizontal: 8, color: Colors.gray_999 },
  add: {
    ...Styles.center,
    height: 28,
    marginTop: 6,
    marginHorizontal: 8,
    borderRadius: 2,
    backgroundColor: Colors.red_FA0C43,
  },
  addText: { ...Styles.size_12, color: Colors.white },
});

/*
 * Draws a favourite as an ordinary product card and, while favourites are chosen, lays a check box
 * over it. The cover takes the taps, so they choose the favourite instead of reaching the card.
 * The choice itself lives with the parent, which learns of a tap through onChoose.
 */
import { memo } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { ProductCard } from '../card/ProductCard';
import type { GoodsCollect } from '../records';

type Props = {
  favourite: GoodsCollect;
  /**
   * Its place in the two-column list. An even index is in the left column, an odd one in the
   * right.
   */
  index: number;
  /** Whether it is chosen, while favourites are chosen. */
  chosen?: boolean;
  /**
   * Gets the id of the favourite, not of the product. It should stay the same function between
   * renders, or memo can't spare the card a render.
   */
  onChoose: (id: number) => void;
};

/** A favourite product. While favourites are chosen, the whole card is a check box. */
export const FavouriteCard = memo(function FavouriteCard({ favourite, index, chosen, onChoose }: Props) {
  // The card needs the product's id, while choosing uses the favourite's own. A favourite with id
  // 3 and goodsId 70 becomes a card for product 70, and a tap on its check box reports 3.
  const product = { ...favourite, id: favourite.goodsId };
  return (
    <View style={styles.cell}>
      <ProductCard item={product} index={index} earnLabel={I18n.t('my.earn')} hideAdd={chosen !== undefined} />
      {chosen !== undefined && (
        <Pressable
          role="checkbox"
          aria-checked={chosen}
          aria-label={favourite.productName}
          style={[styles.cover, index % 2 ? styles.right : styles.left]}
          onPress={() => onChoose(favourite.id)}
        >
          <View style={[styles.box, chosen && styles.chosen]}>
            {chosen && <Image source={require('@/res/popup/selected.png')} />}
          </View>
        </Pressable>
      )}
    </View>
  );
});

/**
 * The cover is inset by 16 at the outer edge of the screen and by 4 towards the other column,
 * which is why it needs a left and a right form.
 */
const styles = StyleSheet.create({
  cell: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', padding: 8 },
  left: { left: 16, right: 4 },
  right: { left: 4, right: 16 },
  box: {
    ...Styles.center,
    width: 24,
    height: 24,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.gray_E0E0E0,
  },
  chosen: { backgroundColor: Colors.red_FA0C43 },
});

/*
 * Draws one recommended product as a full-size card built in layers. The background comes first,
 * either the product's videos or its picture; then the veil; then the heading and the foot,
 * because later siblings are painted over earlier ones. `playing` comes from the parent and is
 * only handed on to the video view. Pressing the card opens the product, while the button in the
 * foot adds it to the showcase.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { asList } from '@/app/tools/untrusted';
import { addToShowcase } from '@/products/showcase/addToShowcase';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Picture } from '@/ui/display/Picture';
import { gradient } from '@/ui/gradient';
import { CardFace, PressableCard } from '@/ui/PressableCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { openProduct } from '../card/openProduct';
import type { RecommendGoods } from '../records';
import { ProductVideoView } from './ProductVideoView';

/**
 * Heads beyond this number are not drawn; `userCount` is shown separately and doesn't depend on
 * how many heads there are.
 */
const MOST_HEADS = 8;

/** A recommended product over its videos, with those who promote it. */
export function GoodsItem({ data, playing }: { data: RecommendGoods; playing: boolean }) {
  const { goods, headList, userCount } = data;
  // A missing list and an empty one both fall back to the picture. The backgrounds are positioned
  // absolutely, so they take no part in the layout, and `space-between` pushes the heading to the
  // top and the foot to the bottom. The heads are keyed by index, since the same picture may occur
  // twice. `userCount > 0` yields a boolean; a bare `userCount &&` would leave a 0 outside a
  // `Text`, which React Native refuses.
  return (
    <PressableCard style={styles.card} onPress={() => openProduct(goods)}>
      {goods.caseVideoList?.length ? (
        <ProductVideoView videoList={goods.caseVideoList} playing={playing} />
      ) : (
        <Picture url={goods.productImage} style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.veil} />
      <CardFace style={styles.heading}>
        <Picture url={goods.productImage} askWidth={100} style={styles.picture} />
        <Text style={styles.name} numberOfLines={2}>
          {goods.productName}
        </Text>
      </CardFace>
      <View style={styles.foot}>
        <View style={styles.heads}>
          {asList(headList)
            .slice(0, MOST_HEADS)
            .map((head, index) => (
              <Avatar key={index} head={head} size={32} style={styles.head} />
            ))}
          {userCount > 0 && (
            <View style={styles.count}>
              <Text style={styles.countText}>{shortNumber(userCount)}</Text>
            </View>
          )}
        </View>
        <Text style={styles.viral}>{I18n.t('home.component.goViral')}</Text>
        <UIButton style={styles.add} onPress={() => addToShowcase(goods)}>
          <Text style={styles.addText}>{I18n.t('add')}</Text>
        </UIButton>
      </View>
    </PressableCard>
  );
}

/**
 * The padding of 15 in `heads` cancels the first head's margin of -15, so the row begins at 0.
 * Each further head of 32 then adds 17: eight heads take 32 + 7 × 17 = 151, and the count overlaps
 * the last by 15.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    flex: 1,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.black_000,
  },
  /** Dark behind the texts, and clear between them. */
  veil: {
    ...StyleSheet.absoluteFill,
    ...gradient(
      'linear-gradient(rgba(0, 0, 0, 0.75), rgba(0, 0, 0, 0.6) 12%, transparent 32%, transparent 50%, rgba(0, 0, 0, 0.75) 80%)',
    ),
  },
  heading: { ...Styles.row, gap: 8, padding: 12 },
  picture: { width: 38, height: 38, borderRadius: 4 },
  name: { ...Styles.size_12, flex: 1, color: Colors.white },
  foot: { alignItems: 'center', gap: 10, paddingBottom: 20 },
  heads: { ...Styles.row, paddingLeft: 15 },
  head: { marginLeft: -15, borderWidth: 1, borderColor: Colors.white },
  count: {
    ...Styles.center,
    height: 32,
    marginLeft: -15,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  countText: { ...Styles.size_12, fontWeight: '600' },
  viral: { ...Styles.size_12, color: Colors.white },
  add: { ...Styles.center, width: 160, height: 44, borderRadius: 22, backgroundColor: Colors.red_FA0C43 },
  addText: { color: Colors.white, fontWeight: '600' },
});

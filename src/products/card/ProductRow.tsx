import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/display/Picture';
import { Look } from '@/ui/Look';
import { CardFace, PressableCard } from '@/ui/PressableCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsInfo } from '../records';

type Props = {
  product: Partial<Pick<GoodsInfo, 'productImage' | 'productName'>>;
  onPress: () => void;
  /** The lines under the name. */
  children?: ReactNode;
  /** What lies over the picture's corner. */
  badge?: ReactNode;
  /** A button of its own, at the right. */
  right?: ReactNode;
  /** Below the picture and the texts, as wide as both. */
  foot?: ReactNode;
  pictureSize?: number;
};

/** The product card of every list of one column: the picture beside the texts. */
export function ProductRow({ product, onPress, children, badge, right, foot, pictureSize = 88 }: Props) {
  const { card, text } = useContext(Look);
  return (
    <PressableCard style={[styles.card, { backgroundColor: card }]} onPress={onPress}>
      <CardFace style={styles.face}>
        <View style={styles.row}>
          <View>
            <Picture
              url={product.productImage}
              askWidth={pictureSize * 2}
              style={[styles.picture, { width: pictureSize, height: pictureSize }]}
            />
            {badge && <View style={styles.badge}>{badge}</View>}
          </View>
          <View style={styles.texts}>
            <Text style={[styles.name, { color: text }]} numberOfLines={2}>
              {product.productName}
            </Text>
            {children}
          </View>
        </View>
        {foot}
      </CardFace>
      {right}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  card: { ...Styles.row, gap: 10, padding: 12, borderRadius: 4 },
  face: { flex: 1, gap: 12 },
  row: { ...Styles.row, gap: 10 },
  picture: { borderRadius: 4 },
  badge: { position: 'absolute', top: 0, left: 0 },
  texts: { flex: 1, gap: 4 },
  name: { ...Styles.size_14, fontWeight: '500' },
});

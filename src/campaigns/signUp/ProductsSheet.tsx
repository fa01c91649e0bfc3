import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { GoodsInfo } from '@/products/records';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  products: GoodsInfo[];
  /** Asks to promote them. Without it the user's level is too low for that. */
  onApply?: () => void;
};

/** The products that keep the user out of a campaign, as they can't promote them yet. */
export const ProductsSheet = ({ products, onApply }: Props) => (
  <Sheet
    title={I18n.t(onApply ? 'mission.applyForAffiliation' : 'mission.levelUpToJoin')}
    foot={<SheetButton title={I18n.t(onApply ? 'mission.applyAffiliate' : 'ok')} onPress={onApply} />}
  >
    {products.map(({ id, productImage, productName, minGrade }) => (
      <View key={id} style={styles.product}>
        <Picture url={productImage} askWidth={144} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={1}>{productName}</Text>
          <Text style={styles.reason}>
            {onApply ? I18n.t('mission.unAffiliate') : I18n.t('mission.levelUnEnough') + minGrade}
          </Text>
        </View>
      </View>
    ))}
  </Sheet>
);

const styles = StyleSheet.create({
  product: { ...Styles.row, gap: 12, paddingVertical: 8 },
  picture: { width: 72, height: 72, borderRadius: 4 },
  texts: { flex: 1, gap: 8 },
  reason: { ...Styles.size_12, color: Colors.red_FA0C43 },
});

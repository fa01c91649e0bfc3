/*
 * Shows one brand's sales as a card: logo and name on top, `SalesCounts` below. An empty brand
 * name counts as missing and gives way to a translated text.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { MemberSalesRow } from '../records';
import { SalesCounts } from './SalesCounts';

/** What a member has sold of one brand. */
export const BrandItemView = ({ sales }: { sales: MemberSalesRow }) => (
  <View style={styles.card}>
    <View style={styles.brand}>
      <Picture
        url={sales.brandImage}
        askWidth={88}
        placeholder={require('@/res/my/team/brand.png')}
        style={styles.logo}
      />
      <Text style={styles.name} numberOfLines={1}>
        {sales.brandName || I18n.t('team.noBrand')}
      </Text>
    </View>
    <SalesCounts sales={sales} />
  </View>
);

/**
 * A radius of 22 on a 44 square makes the logo round. `flexShrink` lets a long name give way and
 * be cut to its one line.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, borderRadius: 4 },
  brand: { ...Styles.row, gap: 10 },
  logo: { width: 44, height: 44, borderRadius: 22 },
  name: { flexShrink: 1, fontWeight: '500' },
});

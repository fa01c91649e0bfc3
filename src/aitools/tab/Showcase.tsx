/*
 * Shows the picked products as cards, with a heading, a ticker and category chips above them and a
 * button to the full list below. As an observer it follows the `picks` part that it is handed, and
 * it calls `load` itself only when the user presses the retry view. The product area depends on
 * that part: a retry view when it is missing, three outlines while there is no data yet, and then
 * a card for each product with a small chart of its week's sales.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { ChartView } from '@/ui/charts/ChartView';
import { Look } from '@/ui/Look';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AIProductCard } from './AIProductCard';
import { CategoryChips } from './CategoryChips';
import { SalesTicker } from './SalesTicker';
import { SectionTitle } from './SectionTitle';
import { salesOfWeek } from './salesOfWeek';
import type { ToolParts } from './ToolParts';

/** What the AI has picked for the user's categories. */
export const Showcase = observer(function Showcase({ parts }: { parts: ToolParts }) {
  const { text: color, card } = useContext(Look);
  const { picks } = parts;
  const products = picks.data;
  // An empty answer hides the whole section, heading and chips included. Data that has not come
  // yet is undefined, which is not equal to 0, so the section stays and the outlines or the retry
  // view fill it.
  if (products?.length === 0) return null;
  return (
    <View>
      <SectionTitle title={I18n.t('aitools.aiShowCase')} />
      <SalesTicker parts={parts} />
      <CategoryChips />
      <View style={styles.products}>
        {picks.missing && <TryAgain onPress={() => void picks.load().catch(() => {})} />}
        {!picks.missing &&
          !products &&
          [0, 1, 2].map((place) => <View key={place} style={[styles.outline, { backgroundColor: card }]} />)}
        {products?.map((product) => (
          <AIProductCard key={product.id} product={product}>
            <ChartView bare notMoneyNum option={salesOfWeek(product.goodsSaleLogList)} style={styles.curve} />
          </AIProductCard>
        ))}
      </View>
      <UIButton style={styles.all} onPress={() => NavigationService.navigate('AIProductListPage')}>
        <Text style={{ color }}>{I18n.t('income.lookAll')}</Text>
        <Image source={require('@/res/home/arrow_right.png')} />
      </UIButton>
    </View>
  );
});

const styles = StyleSheet.create({
  products: { gap: 8, marginHorizontal: 16 },
  outline: { height: 126, borderRadius: 4 },
  curve: { width: 76, height: 40 },
  all: { ...Styles.row, alignSelf: 'center', gap: 4, minHeight: 44, paddingHorizontal: 16 },
});

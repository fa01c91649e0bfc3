/*
 * Draws one level of categories as a scrolling group of radio buttons, with a tick at the chosen
 * one. It keeps no choice of its own: a tap goes to onChoose, and the tick moves when the parent
 * passes a new chosen.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { LoadingSign } from '@/ui/loading/LoadingSign';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsType } from '../records';

type Props = {
  /** Missing while they load. */
  categories?: GoodsType[];
  /** Nothing chosen is "all". */
  chosen?: number;
  /**
   * Puts a row for "all" above the categories.
   */
  withAll: boolean;
  /**
   * Called without a category when the "all" row is tapped.
   */
  onChoose: (category?: GoodsType) => void;
};

/** The categories of one level to choose from. */
export function CategoryRows({ categories, chosen, withAll, onChoose }: Props) {
  // Serves both kinds of row. Without a category it draws the "all" row, which takes its key from
  // the fallback.
  const renderRow = (name: string, category?: GoodsType) => {
    // Also right for the "all" row: its id is undefined, which equals chosen as long as nothing is
    // chosen.
    const isChosen = category?.id === chosen;
    return (
      <UIButton
        key={category?.id ?? 'all'}
        accessibilityRole="radio"
        aria-checked={isChosen}
        style={styles.row}
        onPress={() => onChoose(category)}
      >
        <Text style={[styles.name, isChosen && styles.chosen]}>{name}</Text>
        {isChosen && <Image source={require('@/res/popup/selected.png')} />}
      </UIButton>
    );
  };
  // While the categories load, the "all" row can already be tapped and the loading sign is shown
  // with it. An empty list brings no sign.
  return (
    <>
      <ScrollView style={styles.list} accessibilityRole="radiogroup">
        {withAll && renderRow(I18n.t('all'))}
        {categories?.map((category) => renderRow(category.name, category))}
      </ScrollView>
      {!categories && <LoadingSign />}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { ...Styles.between, gap: 12, minHeight: 48, marginHorizontal: 16 },
  name: { flexShrink: 1 },
  chosen: { fontWeight: '500' },
});

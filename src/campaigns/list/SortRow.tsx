/*
 * Puts the sort tabs and the filter button in one row, and holds no state. The parent says which
 * tab is chosen, which order the first tab stands for and whether a filter is set, and presses go
 * back to it through `onSort` and `onFilter`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { type ChosenTab, FilterTabs } from '@/ui/tabs/FilterTabs';
import { FIRST_TAB, firstOrders, Order } from './orders';

type Props = {
  chosen: ChosenTab;
  /** The order that the first tab stands for. */
  firstOrder: number;
  isFiltered: boolean;
  onSort: (tab: ChosenTab) => void;
  onFilter: () => void;
};

/** The orders of the campaigns, and the way to their filter. */
export function SortRow({ chosen, firstOrder, isFiltered, onSort, onFilter }: Props) {
  // Order 2 gives 'mission.totalNumberPeople' and order 0 'mission.allRecommand'. An id that
  // `firstOrders` lacks, such as 1, falls back to the latter.
  const firstName = firstOrders.find(({ id }) => id === firstOrder)?.name ?? 'mission.allRecommand';
  // The first tab's id stays 0 even while it stands for order 2, so `onSort` doesn't get the
  // participants' order from it; only the name tells them apart.
  const tabs = [
    { id: FIRST_TAB, name: I18n.t(firstName), showIcon: true },
    { id: Order.bonus, name: I18n.t('mission.bounsReward'), showSort: true },
    { id: Order.newest, name: I18n.t('mission.recentRelease'), turns: true },
  ];
  return (
    <View style={styles.row}>
      <FilterTabs tabs={tabs} chosen={chosen} onChoose={onSort} keepsOrder style={styles.tabs} />
      <UIButton
        accessibilityLabel={I18n.t('filter')}
        aria-selected={isFiltered}
        style={styles.filter}
        onPress={onFilter}
      >
        <Image
          source={require('@/res/home/Mission/filter_white.png')}
          tintColor={isFiltered ? Colors.white : Colors.gray_999}
        />
      </UIButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tabs: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  filter: { ...Styles.center, width: 48, height: 44 },
});

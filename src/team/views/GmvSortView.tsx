import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChipRow } from '@/ui/buttons/ChipRow';
import { Colors } from '@/ui/Colors';

type Props = {
  columns: readonly string[];
  /** By which column the list is sorted, and whether the greatest comes first. */
  sorted: number;
  isDesc: boolean;
  onSort: (column: number, isDesc: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** What a list can be sorted by. Every press turns the order round, also one on another column. */
export const GmvSortView = ({ columns, sorted, isDesc, onSort, style }: Props) => (
  <ChipRow
    texts={columns}
    marks={columns.map((_, column) => (column === sorted ? (isDesc ? DOWN : UP) : EITHER))}
    chosen={sorted}
    onPress={(column) => onSort(column, !isDesc)}
    inset={12}
    style={[styles.bar, style]}
  />
);

const DOWN = require('@/res/my/team/sort_down.png');
const UP = require('@/res/my/team/sort_up.png');
const EITHER = require('@/res/my/team/sort.png');

const styles = StyleSheet.create({
  bar: { marginVertical: 0, backgroundColor: Colors.white },
});

/*
 * Turns a list's columns into chips and reports the order a press asks for. It keeps no state: the
 * caller holds the order and must pass the new one back for the marks to change.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChipRow } from '@/ui/buttons/ChipRow';
import { Colors } from '@/ui/Colors';
import { orderLabel } from '@/ui/tabs/orderLabel';
import type { Order } from '../order';

type Props = {
  columns: readonly string[];
  /**
   * The label of the chosen chip is built with the opposite direction, the one its next press
   * brings.
   */
  order: Order;
  onSort: (order: Order) => void;
  style?: StyleProp<ViewStyle>;
};

/** What a list can be sorted by. Every press turns the order round, also one on another column. */
export const SortChips = ({ columns, order: { column: chosen, isDesc }, onSort, style }: Props) => (
  <ChipRow
    texts={columns}
    marks={columns.map((_, column) => (column === chosen ? (isDesc ? DOWN : UP) : EITHER))}
    chosenLabel={orderLabel(columns[chosen] ?? '', !isDesc)}
    chosen={chosen}
    onPress={(column) => onSort({ column, isDesc: !isDesc })}
    inset={12}
    style={[styles.bar, style]}
  />
);

/**
 * The arrow shows the present order, down for descending; columns not sorted by get the neutral
 * picture.
 */
const DOWN = require('@/res/my/team/sort_down.png');
const UP = require('@/res/my/team/sort_up.png');
const EITHER = require('@/res/my/team/sort.png');

const styles = StyleSheet.create({
  bar: { marginVertical: 0, backgroundColor: Colors.white },
});

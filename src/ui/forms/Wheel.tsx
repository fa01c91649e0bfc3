/*
 * Scrolls a column of rows and reports the one nearest the middle. The position is kept in `row`,
 * a plain field beside the `chosen` prop: a scroll event writes it and calls `onChoose`, while a
 * `chosen` that differs from it after an update moves the view. Both set `row` first, so that
 * neither sets off the other.
 */
import { Component, createRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

const ROW = 44;
/**
 * Odd, so that one row is in the middle. The padding of 44 * 4 / 2 = 88 lets the first and last
 * rows get there, and row n rests at offset n * 44.
 */
const VISIBLE_ROWS = 5;

type Props = {
  values: readonly number[];
  chosen: number;
  nameOf: (value: number) => string;
  onChoose: (value: number) => void;
};

/** Turns to one of several values: the one that rests in the middle is chosen. A press on another one turns there. */
export class Wheel extends Component<Props> {
  private view = createRef<ScrollView>();
  /** The row in the middle. */
  private row = this._chosenRow();

  componentDidUpdate() {
    const row = this._chosenRow();
    if (row !== this.row) this._turnTo(row, false);
  }

  render() {
    const { values, chosen, nameOf } = this.props;
    return (
      <ScrollView
        ref={this.view}
        style={[styles.wheel, snapping]}
        contentContainerStyle={styles.rows}
        contentOffset={{ x: 0, y: this.row * ROW }}
        snapToInterval={ROW}
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={() => this._turnTo(this.row, false)}
        onScroll={this._follow}
      >
        {values.map((value, row) => (
          <Pressable
            key={value}
            accessibilityRole="button"
            aria-selected={value === chosen}
            style={styles.row}
            onPress={() => this._turnTo(row, true)}
          >
            <Text style={value === chosen ? styles.chosen : styles.other}>{nameOf(value)}</Text>
          </Pressable>
        ))}
      </ScrollView>
    );
  }

  _chosenRow() {
    // A `chosen` that isn't among the values gives -1, which becomes the first row.
    return Math.max(0, this.props.values.indexOf(this.props.chosen));
  }

  _turnTo(row: number, animated: boolean) {
    // An animated turn leaves `row` alone, so that `_follow` still reports the rows that go by. A
    // jump sets it beforehand, and its own scroll event then reports nothing.
    if (!animated) this.row = row;
    this.view.current?.scrollTo({ y: row * ROW, animated });
  }

  _follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { values, onChoose } = this.props;
    // Offset 100 gives 100 / 44 = 2.27, so row 2. The clamp holds when the view is pulled past
    // either end.
    const row = Math.min(values.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.y / ROW)));
    if (row === this.row) return;
    this.row = row;
    onChoose(values[row] as number);
  };
}

/** A browser has its own way to rest at a row. */
const snapping = Platform.OS === 'web' && ({ scrollSnapType: 'y mandatory' } as ViewStyle);

const styles = StyleSheet.create({
  wheel: { flex: 1, height: VISIBLE_ROWS * ROW },
  rows: { paddingVertical: (ROW * (VISIBLE_ROWS - 1)) / 2 },
  row: { ...Styles.center, height: ROW, ...{ scrollSnapAlign: 'center' } },
  chosen: { ...Styles.size_16, fontWeight: '600' },
  other: { color: Colors.gray_999 },
});

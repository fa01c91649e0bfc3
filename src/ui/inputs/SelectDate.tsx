/*
 * Lets the user mark a range of days in a scrolling list of months and hands it over on
 * confirmation. The range is the component's state: a press in a `MonthView` goes through
 * `_choose` to `chooseDay`, and the new state is drawn by the months again. Nothing reaches the
 * caller before `_confirm`.
 */
import { FlashList } from '@shopify/flash-list';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { chooseDay, type DayRange, monthsBetween, today } from './days';
import { MonthView } from './MonthView';

type Props = {
  /** What is chosen at first. */
  start?: string;
  end?: string;
  onConfirm: (start: string, end: string) => void;
};

/**
 * Keys of translations, in the order of the columns that `weeksOf` fills, Sunday first.
 */
const weekdays = ['Min', 'Sen', 'Sel', 'Rab', 'Kam', 'Jum', 'Sab'] as const;

/** The sheet in which the user picks a range of days, today at the latest. */
export class SelectDate extends Component<Props, DayRange> {
  /**
   * The props count only when the sheet is created. With an end filled in, the first press begins
   * a new range instead of extending this one.
   */
  state: DayRange = { start: this.props.start ?? '2022-05-01', end: this.props.end ?? today() };
  private months = monthsBetween('2020-01-01', today());

  /**
   * The list's `data` stays the same array, so `extraData` is what makes it draw the months again
   * after a press. It opens at the last month, the current one.
   */
  render() {
    return (
      <Sheet
        title={I18n.t('component.selectDate')}
        height={0.75}
        foot={<SheetButton title={I18n.t('completed')} onPress={this._confirm} />}
      >
        <View style={styles.weekdays}>
          {weekdays.map((day) => (
            <Text key={day} style={styles.weekday} numberOfLines={1}>
              {I18n.t(`component.${day}`)}
            </Text>
          ))}
        </View>
        <View style={styles.months}>
          <FlashList
            data={this.months}
            extraData={this.state}
            initialScrollIndex={this.months.length - 1}
            renderItem={({ item }) => <MonthView month={item} range={this.state} onPress={this._choose} />}
            showsVerticalScrollIndicator={false}
          />
        </View>
      </Sheet>
    );
  }

  /**
   * `setState` merges, and `chooseDay` leaves `end` out when a range begins. Without the explicit
   * `undefined` the old end would survive the first press.
   */
  _choose = (day: string) => this.setState((range) => ({ end: undefined, ...chooseDay(range, day) }));

  _confirm = () => {
    // After a single press there is no end yet, and the range is that one day.
    const { start, end = start } = this.state;
    this.props.onConfirm(start, end);
  };
}

const styles = StyleSheet.create({
  weekdays: { flexDirection: 'row', marginHorizontal: 8, paddingBottom: 8 },
  weekday: { ...Styles.size_10, fontSize: 9, flex: 1, textAlign: 'center', color: Colors.gray_808080 },
  months: { flex: 1, marginHorizontal: 8 },
});

/*
 * Lets the user pick a range of days from a scrolled list of months and reports it on
 * confirmation. The range lives in the state of the sheet: a pressed day goes from a month to
 * _choose, the new state redraws the months, and the button hands the result to the caller. Until
 * then the caller hears nothing.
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
import { CalendarMonth } from './CalendarMonth';
import { chooseDay, type DayRange, monthsBetween } from './calendar';
import { today } from './days';

type Props = {
  /** The days that are chosen at first, as "2026-03-17". */
  start?: string;
  end?: string;
  onConfirm: (start: string, end: string) => void;
};

/**
 * The list of months begins here, whatever start is passed in.
 */
const EARLIEST = '2020-01-01';
/**
 * These are the ends of translation keys. Their order has to match the columns in which the months
 * place their days.
 */
const weekdays = ['Min', 'Sen', 'Sel', 'Rab', 'Kam', 'Jum', 'Sab'] as const;

/** For pages to come. The sheet in which the user picks some days in a row from a calendar, today at the latest. */
export class CalendarSheet extends Component<Props, DayRange> {
  /**
   * The props are read once, when the sheet is created. Later changes to them don't touch the
   * choice.
   */
  state: DayRange = { start: this.props.start ?? '2022-05-01', end: this.props.end ?? today() };
  private months = monthsBetween(EARLIEST, today());

  render() {
    return (
      <Sheet
        title={I18n.t('component.selectDate')}
        height={0.75}
        foot={<SheetButton title={I18n.t('completed')} onPress={this._confirm} />}
        style={styles.sheet}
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
            renderItem={this._renderMonth}
            showsVerticalScrollIndicator={false}
          />
        </View>
      </Sheet>
    );
  }

  /**
   * The list's data stays the same when a day is chosen, so extraData is what makes the list draw
   * its rows again with the new range.
   */
  _renderMonth = ({ item }: { item: string }) => (
    <CalendarMonth month={item} chosen={this.state} onPress={this._choose} />
  );

  /**
   * setState merges, so an end that chooseDay leaves out would survive from the range before.
   * Setting it to undefined first clears it, and an end that chooseDay does return still wins.
   */
  _choose = (day: string) => this.setState((chosen) => ({ end: undefined, ...chooseDay(chosen, day) }));

  _confirm = () => {
    // With a single day chosen there is no end: a start of "2026-03-17" is then confirmed as both
    // start and end.
    const { start, end = start } = this.state;
    this.props.onConfirm(start, end);
  };
}

const styles = StyleSheet.create({
  sheet: { maxHeight: 550 }, // so that the months take 400 of it, and not more on a long phone
  weekdays: { flexDirection: 'row', marginHorizontal: 8, paddingBottom: 8 },
  weekday: { ...Styles.size_10, fontSize: 9, flex: 1, textAlign: 'center', color: Colors.gray_808080 },
  months: { flex: 1, marginHorizontal: 8 },
});

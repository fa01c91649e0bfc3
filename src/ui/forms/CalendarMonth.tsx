/*
 * Draws one month as a name above rows of day cells, tints the chosen days and puts a filled
 * circle on the first and last. It keeps no choice itself: a press hands the day to the parent,
 * which passes a new range back. Because of memo, a month is drawn again only when a prop changes,
 * so the parent should pass the same onPress each time.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatDate } from '@/app/tools/dates';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type DayRange, weeksOf } from './calendar';
import { DAY, today } from './days';

type Props = { month: string; chosen: DayRange; onPress: (day: string) => void };

/** One month of a calendar, with the chosen days marked. Those to come can't be chosen. */
export const CalendarMonth = memo(function CalendarMonth({ month, chosen, onPress }: Props) {
  // While only one day is chosen, it is both start and end, so that single day is marked.
  const { start, end = start } = chosen;
  const latest = today();

  const renderDay = (day: string) => {
    const isEnd = day === start || day === end;
    // Days are texts such as "2026-03-17", with the year first and fixed lengths, so comparing
    // them as texts also compares them in time.
    const isChosen = day >= start && day <= end;
    return (
      <Pressable
        key={day}
        accessibilityRole="button"
        accessibilityLabel={formatDate(day, 'D MMMM YYYY', DAY)}
        aria-selected={isChosen}
        disabled={day > latest}
        style={[styles.day, isChosen && styles.chosen]}
        onPress={() => onPress(day)}
      >
        <View style={[styles.circle, isEnd && styles.end]}>
          <Text style={[day > latest && styles.future, isEnd && styles.endText]}>{Number(day.slice(-2))}</Text>
        </View>
      </Pressable>
    );
  };

  // Places in a week without a day get an empty cell of the same style, which keeps the other days
  // under their weekday.
  return (
    <View style={styles.month}>
      <Text style={styles.name}>{formatDate(month, 'MMMM YYYY', DAY)}</Text>
      {weeksOf(month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, weekday) => (day ? renderDay(day) : <View key={weekday} style={styles.day} />))}
        </View>
      ))}
    </View>
  );
});

/**
 * The tint belongs to the cell and the end colour to the circle inside it. Cells in a week have no
 * gap, so the tints of neighbouring days join into one band.
 */
const styles = StyleSheet.create({
  month: { gap: 2, paddingBottom: 16 },
  name: { marginVertical: 8, fontWeight: '500', textAlign: 'center' },
  week: { flexDirection: 'row' },
  day: { ...Styles.center, flex: 1, height: 44 },
  chosen: { backgroundColor: '#FEEEF2' },
  circle: { ...Styles.center, width: 36, height: 36, borderRadius: 18 },
  end: { backgroundColor: Colors.red_FA0C43 },
  endText: { color: Colors.white },
  future: { color: Colors.gray_CCC },
});

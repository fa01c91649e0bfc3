/*
 * Shows one wheel for each part of a day and turns a move of any wheel into a whole new day. The
 * parent holds that day: it goes in as a prop, and the wheels' values are worked out from it and
 * the two limits on each render.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { type DayPart, PARTS, turnDay, valuesOf } from './days';
import { Wheel } from './Wheel';

type Props = { day: string; earliest: string; latest: string; onChange: (day: string) => void };

const names: Record<DayPart, (value: number) => string> = {
  date: String,
  // Months count from 0, so 2 gives March. The first is a date that every month has.
  month: (month) => dayjs().date(1).month(month).format('MMMM'),
  year: String,
};

/** A day to turn to: its date, its month and its year. */
export const DayWheels = ({ day, earliest, latest, onChange }: Props) => (
  <View style={styles.wheels}>
    <View style={styles.middle} />
    {PARTS.map((part) => (
      <Wheel
        key={part}
        values={valuesOf(part, day, earliest, latest)}
        chosen={dayjs(day).get(part)}
        nameOf={names[part]}
        onChoose={(value) => onChange(turnDay(day, part, value, earliest, latest))}
      />
    ))}
  </View>
);

/**
 * The band covers the middle fifth, with 40% above and below. It is drawn before the wheels and so
 * lies behind their values.
 */
const styles = StyleSheet.create({
  wheels: { flexDirection: 'row' },
  middle: {
    position: 'absolute',
    top: '40%',
    left: 0,
    right: 0,
    height: '20%',
    borderRadius: 8,
    backgroundColor: Colors.gray_F5F4F9,
  },
});

/*
 * Shows how long a room still runs and tells the parent when it is over. The time left is computed
 * from the clock at every render, so a late timer causes no lasting error; the timers only bring
 * about the next render.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Tag } from './Tag';
import { timeLeft } from './timeLeft';

const MINUTE = 60_000;
/** The server tells times in whole seconds: only after one more the room is surely over. */
const SECOND = 1000;

/** The days and hours until the room ends. Acts once when they run out. */
export function Countdown({ endsAt, onEnd }: { endsAt: number; onEnd: () => void }) {
  // The count is never shown. Changing it renders again and lets the effect set the next timer.
  const [ticks, setTicks] = useState(0);
  const left = endsAt - Date.now();

  useEffect(() => {
    // Ends the chain of timers, so `onEnd` isn't repeated. A room that was long over on mounting
    // doesn't call it at all.
    if (left <= -SECOND) return;
    const tick = () => {
      setTicks(ticks + 1);
      if (Date.now() >= endsAt + SECOND) onEnd();
    };
    // With 90 seconds left it waits 60, then 30 + 1 = 31, and so wakes just when `onEnd` is due.
    const timer = setTimeout(tick, Math.min(MINUTE, left + SECOND));
    return () => clearTimeout(timer);
  }, [endsAt, ticks]);

  if (left <= 0) return <Tag text={I18n.t('active.detail.completed')} />;
  const { days, hours } = timeLeft(left);
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{I18n.t('active.component.endedIn')}</Text>
      <Text style={styles.number}>{days}</Text>
      <Text style={styles.text}>{I18n.t('day')}</Text>
      <Text style={styles.number}>{hours}</Text>
      <Text style={styles.text}>{I18n.t('hour')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.row, flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  text: { ...Styles.size_12, color: Colors.gray_666 },
  number: {
    ...Styles.size_12,
    minWidth: 24,
    paddingVertical: 3,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontWeight: '600',
    textAlign: 'center',
    backgroundColor: Colors.gray_F2F2F2,
  },
});

/*
 * Shows the days and hours left and calls `onEnd` when the time is up. Each timer sets `now`,
 * which redraws the figures and starts the next timer.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { timeLeft } from './timeLeft';

const MINUTE = 60_000;

/** The days and hours until the room ends. */
export function Countdown({ endsAt, onEnd }: { endsAt: number; onEnd: () => void }) {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    // Measured by the clock, not by `now`, so late timers don't add up. With 90 seconds left it
    // waits 60, then 30, and then calls `onEnd` without delay; an end already past does so after
    // the first render.
    const left = endsAt - Date.now();
    const timer = setTimeout(left > 0 ? () => setNow(Date.now()) : onEnd, Math.min(MINUTE, Math.max(0, left)));
    // Stops the old timer when `endsAt` changes or the component goes, so `onEnd` can't come from
    // it.
    return () => clearTimeout(timer);
  }, [endsAt, now]);

  const { days, hours } = timeLeft(endsAt - now);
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

import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Colors } from '@/ui/Colors';

/** As long as the application waits for any answer. */
const TIME_LIMIT = 20_000;

/** Turns over a web page that is loading, but not for ever. */
export function PageSpinner({ onTimeout }: { onTimeout: () => void }) {
  const [turns, setTurns] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => {
      setTurns(false);
      onTimeout();
    }, TIME_LIMIT);
    return () => clearTimeout(timer);
  }, []);
  return turns && <ActivityIndicator color={Colors.gray_999} style={styles.spinner} />;
}

const styles = StyleSheet.create({
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

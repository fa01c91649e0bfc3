/*
 * Shows the news in a rounded strip with colours for the dark or the light look. The outer view
 * has a fixed height, so an empty list takes as much room as a full one.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { type TickerLine, TickerView } from '@/ui/display/TickerView';
import { Look } from '@/ui/Look';

/** The newest messages. Their place is always free, so that nothing moves when they arrive. */
export function News({ lines }: { lines: readonly TickerLine[] }) {
  const { isDark } = useContext(Look);
  return (
    <View style={styles.place}>
      <TickerView
        lines={lines}
        height={44}
        color={isDark ? Colors.white : Colors.red_FA0C43}
        style={[styles.strip, { backgroundColor: isDark ? 'rgba(255, 255, 255, 0.12)' : '#FFE9ED' }]}
      />
    </View>
  );
}

/**
 * Shared by the place and the strip; half of it, 16, as radius makes the ends of the strip round.
 */
const HEIGHT = 32;

const styles = StyleSheet.create({
  place: { height: HEIGHT, marginHorizontal: 12 },
  strip: { height: HEIGHT, paddingHorizontal: 12, borderRadius: HEIGHT / 2 },
});

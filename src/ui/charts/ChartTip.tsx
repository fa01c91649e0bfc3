/*
 * Lays a vertical line, a dot and a box with two texts over a chart, all placed from one point in
 * the chart's own coordinates.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Point } from './chartLayout';

/**
 * `width` must be that of the area the tip is laid over, as the box may be placed from its right
 * edge.
 */
type Props = { point: Point; width: number; label: string; value: string; color: string };

/** Marks one value of a chart and says how much it is. */
export function ChartTip({ point: { x, y }, width, label, value, color }: Props) {
  // The box goes to the side with more room, 8 away from the line. In a width of 300, x = 100
  // gives left 108, and x = 200 gives right 108, so it ends at 192.
  const place = x < width / 2 ? { left: x + 8 } : { right: width - x + 8 };
  return (
    <>
      <View style={[styles.line, { left: x }]} />
      <View style={[styles.dot, { left: x - 4, top: y - 4, borderColor: color }]} />
      <View style={[styles.box, place]}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    </>
  );
}

/**
 * The dot is 9 wide and starts at x - 4, which puts its middle on that of the line, 1 wide.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, bottom: 24, width: 1, backgroundColor: Colors.gray_D4D4D4 },
  dot: { position: 'absolute', width: 9, height: 9, borderWidth: 2, borderRadius: 5, backgroundColor: Colors.white },
  box: {
    position: 'absolute',
    top: 0,
    gap: 2,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 4,
    borderColor: 'rgba(27, 28, 29, 0.08)',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)',
  },
  label: { ...Styles.size_10, color: Colors.gray_808080 },
  value: { ...Styles.size_12, fontWeight: '500' },
});

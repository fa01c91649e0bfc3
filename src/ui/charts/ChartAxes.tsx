/*
 * Places the texts of a chart by the positions in its `ChartLayout`, so they line up with whatever
 * else is drawn from the same layout.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { shortNumber } from '@/app/tools/counts';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ChartLayout } from './chartLayout';

/**
 * `splitNumber` is how many labels are skipped between two that show: with 2, those at 0, 3 and 6
 * are drawn, with 0 all of them.
 */
type Props = { layout: ChartLayout; labels: readonly string[]; splitNumber: number };

/**
 * Needed as a number, since half of it centres a label on its column: at x = 100 it begins at 75.
 */
const LABEL_WIDTH = 50;

/** The texts beside and below a chart. */
export function ChartAxes({ layout: { lines, columns }, labels, splitNumber }: Props) {
  const { faintText: color } = useContext(Look);
  return (
    <>
      {lines.map(({ value, y }) => (
        <Text key={value} style={[styles.figure, { top: y - 7, color }]}>
          {value < 0 && '-'}
          {shortNumber(Math.abs(value))}
        </Text>
      ))}
      {labels.map(
        (label, index) =>
          index % (splitNumber + 1) === 0 && (
            <Text key={index} style={[styles.label, { left: (columns[index] ?? 0) - LABEL_WIDTH / 2, color }]}>
              {label}
            </Text>
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  figure: { ...Styles.size_10, position: 'absolute', left: 0, width: 38, textAlign: 'right' },
  label: {
    ...Styles.size_10,
    position: 'absolute',
    bottom: 0,
    width: LABEL_WIDTH,
    textAlign: 'center',
  },
});

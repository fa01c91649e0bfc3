import { StyleSheet } from 'react-native';
import { formatFansNum } from '@/app/tools/counts';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ChartLayout } from './chartLayout';

type Props = { layout: ChartLayout; labels: readonly string[]; splitNumber: number };

const LABEL_WIDTH = 50;

/** The texts beside and below a chart. */
export function ChartAxes({ layout: { lines, columns }, labels, splitNumber }: Props) {
  return (
    <>
      {lines.map(({ value, y }) => (
        <Text key={value} style={[styles.figure, { top: y - 7 }]}>
          {value < 0 && '-'}
          {formatFansNum(Math.abs(value))}
        </Text>
      ))}
      {labels.map(
        (label, index) =>
          index % (splitNumber + 1) === 0 && (
            <Text key={index} style={[styles.label, { left: (columns[index] ?? 0) - LABEL_WIDTH / 2 }]}>
              {label}
            </Text>
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  figure: { ...Styles.size_10, position: 'absolute', left: 0, width: 38, textAlign: 'right', color: Colors.black_333 },
  label: {
    ...Styles.size_10,
    position: 'absolute',
    bottom: 0,
    width: LABEL_WIDTH,
    textAlign: 'center',
    color: Colors.black_333,
  },
});

/*
 * Writes a monitor's rule as one running text. `monitorRule` must return plain words and values in
 * turn, words first, because the pieces at odd places are coloured red. A space follows each
 * piece.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ProductMonitor } from '../records';
import { monitorRule } from './monitorRule';

/** What a monitor looks for. Its values are red. */
export const MonitorRuleText = ({ monitor }: { monitor: ProductMonitor }) => (
  <Text style={styles.rule}>
    {monitorRule(monitor).map((piece, index) => (
      <Text key={index} style={[styles.rule, index % 2 === 1 && styles.value]}>{`${piece} `}</Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  rule: { ...Styles.size_12, lineHeight: 18, color: Colors.gray_666 },
  value: { color: Colors.red_FA0C43 },
});

import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { percentText } from './figures';

type Props = {
  /** In hundredths of a percent. */
  rate?: number;
  name: string;
  /** By which it is found in the drawing. */
  color?: string;
};

/** How large a part of the audience is. */
export const ShareView = ({ rate, name, color = Colors.gray_CCC }: Props) => (
  <View style={styles.share}>
    <Text style={styles.rate}>{percentText(rate)}</Text>
    <View style={styles.line}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={styles.name}>{name}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  share: { alignItems: 'center', gap: 4, minWidth: 72 },
  rate: { ...Styles.size_20, fontWeight: '700' },
  line: { ...Styles.row, gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { ...Styles.size_12, color: Colors.gray_808080 },
});

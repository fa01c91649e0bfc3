/*
 * Shows a level as a small "L" chip. A missing grade counts as 1, and the chip does not shrink, so
 * a long name beside it has to give way.
 */
import { StyleSheet } from 'react-native';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A creator's level behind the name. */
export const LevelChip = ({ grade = 1 }: { grade?: number }) => <Text style={styles.chip}>L{grade}</Text>;

const styles = StyleSheet.create({
  chip: {
    ...Styles.size_10,
    flexShrink: 0,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontWeight: '600',
    color: '#9A5200',
    backgroundColor: '#FFE9B8',
  },
});

/*
 * Shows a brand's logo and name side by side, from the task's own fields.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Task } from '../records';

/** Whose campaign it is. */
export const BrandRow = ({ task }: { task: Task }) => (
  <View style={styles.row}>
    <Picture url={task.brandImg} askWidth={72} style={styles.logo} />
    <Text style={styles.name} numberOfLines={1}>
      {task.brandName}
    </Text>
  </View>
);

/**
 * Row and name may both shrink, so a long name is cut short instead of pushing past its
 * neighbours.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, flexShrink: 1, gap: 8 },
  logo: { width: 24, height: 24, borderRadius: 4 },
  name: { flexShrink: 1, fontWeight: '500' },
});

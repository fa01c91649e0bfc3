/*
 * Draws a light gray line, one unit high, across the width of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';

/** Stands between two posts. */
export const ListLine = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Colors.gray_F2F2F2 },
});

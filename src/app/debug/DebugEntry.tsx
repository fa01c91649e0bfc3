/*
 * Floats a small red button that opens the debug page. It navigates through `NavigationService`
 * and not through a page's own props, so whoever mounts it has nothing to hand over.
 */
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { Colors } from '@/ui/Colors';
import { FloatingEntry } from '@/ui/display/FloatingEntry';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The way to the debug page, above everything else. */
export const DebugEntry = () => (
  <FloatingEntry label="调试页" style={styles.button} onPress={() => NavigationService.navigate('DebugPage')}>
    <Text style={styles.text}>调试页</Text>
  </FloatingEntry>
);

const styles = StyleSheet.create({
  button: { ...Styles.center, width: 60, height: 35, borderRadius: 10, backgroundColor: '#e60012' },
  text: { color: Colors.white },
});

import { StyleSheet } from 'react-native';
import { BButton } from '@/ui/buttons/BButton';
import { Colors } from '@/ui/Colors';

/** Leads to where one of the ways begins. */
export const GuideButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <BButton outlined title={title} onPress={onPress} style={styles.button} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: { borderColor: Colors.white, backgroundColor: Colors.clear },
  text: { color: Colors.white },
});

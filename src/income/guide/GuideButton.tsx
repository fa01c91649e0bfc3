/*
 * Draws an outlined button with white border and text on a clear ground, so it needs a dark
 * backdrop; title and press are passed on unchanged.
 */
import { StyleSheet } from 'react-native';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';

/** Leads to where one of the ways begins. */
export const GuideButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <MainButton outlined title={title} onPress={onPress} style={styles.button} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: { borderColor: Colors.white, backgroundColor: Colors.clear },
  text: { color: Colors.white },
});

import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';

/** Stands in the corner of a filter's sheet, and takes all of it back. */
export const ResetButton = ({ onPress }: { onPress: () => void }) => (
  <UIButtonWithSingleText text={I18n.t('reset')} btnStyle={styles.button} textStyle={styles.text} onPress={onPress} />
);

const styles = StyleSheet.create({
  button: { position: 'absolute', zIndex: 1, top: 0, left: 0, padding: 16 },
  text: { color: Colors.red_FA0C43 },
});

import { StyleSheet } from 'react-native';
import { MainButton } from '@/ui/buttons/MainButton';

type Props = { title: string; enabled: boolean; action: () => void };

/** The button below the last input of a form, where the keyboard leaves it free. Grey until the form is complete. */
export const ActiveButton = ({ title, enabled, action }: Props) => (
  <MainButton title={title} disabled={!enabled} onPress={action} style={styles.button} />
);

const styles = StyleSheet.create({
  button: { marginTop: 40, marginHorizontal: 16 },
});

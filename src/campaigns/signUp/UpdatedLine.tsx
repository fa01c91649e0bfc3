/*
 * Renders one small line of text, a label followed by a date.
 */
import { StyleSheet } from 'react-native';
import { formatDate } from '@/app/tools/dates';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Says how old the account's figures are, if that is known. */
export function UpdatedLine({ label, time }: { label: string; time?: string }) {
  const date = formatDate(time);
  // The formatted text is tested, not the time, so a time that formats to nothing hides the label
  // as well.
  if (!date) return null;
  return (
    <Text style={styles.label}>
      {label}
      <Text style={styles.date}>{date}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...Styles.size_12, marginTop: 12, color: Colors.gray_999 },
  date: { ...Styles.size_12, color: Colors.black_000 },
});

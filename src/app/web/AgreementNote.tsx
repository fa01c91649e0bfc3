import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type Agreement, openAgreement } from './openAgreement';

type Props = {
  agreement: Agreement;
  agree: string;
  /** The words that open the agreement. */
  link: string;
  rest: string;
  style?: StyleProp<TextStyle>;
};

/** What the user agrees to with the next press. All of it opens the agreement: the link alone is too small for a finger. */
export function AgreementNote({ agreement, agree, link, rest, style }: Props) {
  const open = () => openAgreement(agreement);
  return (
    <Text style={[styles.note, style]} onPress={open}>
      {agree}
      {!agree.endsWith('"') && ' '}
      <Text accessibilityRole="link" style={styles.link} onPress={open}>
        {link}
      </Text>
      {rest}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { ...Styles.size_12, lineHeight: 18, color: Colors.gray_999 },
  link: { ...Styles.size_12, textDecorationLine: 'underline', color: Colors.gray_666 },
});

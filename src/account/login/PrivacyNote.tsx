import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { openPrivacyPolicy } from '@/account/setting/openPrivacyPolicy';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  agree: string;
  /** The words that open the policy. */
  privacy: string;
  rest: string;
  style?: StyleProp<TextStyle>;
};

/** What whoever signs in agrees to. All of it opens the policy: the link alone is too small for a finger. */
export function PrivacyNote({ agree, privacy, rest, style }: Props) {
  return (
    <Text style={[styles.note, style]} onPress={openPrivacyPolicy}>
      {agree}{' '}
      <Text accessibilityRole="link" style={styles.link} onPress={openPrivacyPolicy}>
        {privacy}
      </Text>
      {rest}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { ...Styles.size_12, lineHeight: 18, color: Colors.gray_999 },
  link: { ...Styles.size_12, textDecorationLine: 'underline', color: Colors.gray_666 },
});

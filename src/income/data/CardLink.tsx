/*
 * A text with an arrow that can be pressed; where it leads is up to the caller.
 */
import { Image, StyleSheet } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { text: string; onPress: () => void };

/** Leads on from a card, beside its title. */
export const CardLink = ({ text, onPress }: Props) => (
  <UIButton style={styles.link} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
    <Image source={require('@/res/income/right_g.png')} />
  </UIButton>
);

/**
 * The margin takes back the padding: the link can be pressed 14 points further above and below
 * without making the heading higher.
 */
const styles = StyleSheet.create({
  link: { ...Styles.row, gap: 2, marginVertical: -14, paddingVertical: 14 },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
});

/*
 * Draws a name and a question mark as one button, so a press on either opens the explanation. Both
 * texts arrive as translation keys, and `explain` gets the keys, not the translated words.
 */
import { Image, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { explain } from './explain';

type Props = { name: TextKey; explanation: TextKey; textStyle: StyleProp<TextStyle>; tintColor?: string };

/** What a part of a page is called, with a question mark. A press explains it. */
export const ExplainedName = ({ name, explanation, textStyle, tintColor }: Props) => (
  <UIButton style={styles.button} onPress={() => explain(name, explanation)}>
    <Text style={[styles.name, textStyle]}>{I18n.t(name)}</Text>
    <Image source={require('@/res/home/Mission/wenhao.png')} tintColor={tintColor} />
  </UIButton>
);

/**
 * Both the button and the name may shrink, so a long name gives way and leaves room for the
 * question mark.
 */
const styles = StyleSheet.create({
  button: { ...Styles.row, flexShrink: 1, gap: 4, minHeight: 44 },
  name: { flexShrink: 1 },
});

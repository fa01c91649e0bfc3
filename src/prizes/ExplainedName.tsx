import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { MarkedText } from '@/ui/MarkedText';
import { explain } from './explain';

type Props = { name: TextKey; explanation: TextKey; textStyle: StyleProp<TextStyle>; tintColor?: string };

/** What a part of a page is called, with a question mark. A press explains it. */
export const ExplainedName = ({ name, explanation, textStyle, tintColor }: Props) => (
  <UIButton style={styles.button} onPress={() => explain(name, explanation)}>
    <MarkedText text={I18n.t(name)} style={textStyle} tintColor={tintColor} />
  </UIButton>
);

const styles = StyleSheet.create({
  button: { flexShrink: 1, justifyContent: 'center', minHeight: 44 },
});

import { Image, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from './Text';

type Props = { text: string; style?: StyleProp<TextStyle>; tintColor?: string };

/** A text that a press explains. Its question mark stands right behind the last word, on however many lines. */
export const MarkedText = ({ text, style, tintColor }: Props) => (
  <Text style={style}>
    {text}
    <Text style={[style, besideMark]}>{'\u00a0'}</Text>
    <Image source={require('@/res/home/Mission/wenhao.png')} tintColor={tintColor} style={[styles.mark, joined]} />
  </Text>
);

/** Browsers would let the mark begin a line alone: its room belongs to the last word, and it stands in there. */
const besideMark = Platform.OS === 'web' && { paddingRight: 12 };
const joined = Platform.OS === 'web' && { marginLeft: -12 };

const styles = StyleSheet.create({
  mark: { width: 12, height: 12, verticalAlign: 'middle' },
});

/*
 * A plain button around one centred text; `btnStyle` comes after the centring and can therefore
 * override it, while the text has no style but the caller's.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { UIButton } from './UIButton';

type Props = {
  text: string;
  onPress: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function UIButtonWithSingleText({ text, onPress, btnStyle, textStyle }: Props) {
  return (
    <UIButton style={[Styles.center, btnStyle]} onPress={onPress}>
      <Text style={textStyle}>{text}</Text>
    </UIButton>
  );
}

/*
 * Draws a white button with the sign-out icon and a title. It signs nobody out itself: what a
 * press does is left to `onPress`.
 */
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { title: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function SignOutButton({ title, onPress, style }: Props) {
  // The caller's style comes last and so wins, as with the border from `SignOutSheet`.
  return (
    <UIButton style={[styles.button, style]} onPress={onPress}>
      <Image source={require('@/res/my/logout.png')} />
      <Text>{title}</Text>
    </UIButton>
  );
}

const styles = StyleSheet.create({
  button: { ...Styles.row, ...Styles.center, gap: 8, height: 44, backgroundColor: Colors.white },
});

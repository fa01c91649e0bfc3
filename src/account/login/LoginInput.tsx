/*
 * Sets an icon, an optional element on either side and the text field in one row, and passes the
 * remaining props on to the field.
 */
import type { ReactNode } from 'react';
import { Image, type ImageProps, StyleSheet, type TextInputProps, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { Styles } from '@/ui/Styles';

type Props = TextInputProps & { icon: ImageProps['source']; left?: ReactNode; right?: ReactNode };

/** An input of the sign-in with number and password. */
export function LoginInput({ icon, left, right, ...input }: Props) {
  // The order of the props matters: a caller's own `accessibilityLabel` replaces the placeholder,
  // but a caller's `style` is overridden.
  return (
    <View style={styles.row}>
      <Image source={icon} />
      {left}
      <TextInput accessibilityLabel={input.placeholder} {...input} style={styles.input} />
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 8, height: 56, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  input: { flex: 1, height: 44 },
});

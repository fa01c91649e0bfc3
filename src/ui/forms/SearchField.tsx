/*
 * Draws a search box around the shared text input. The caller holds the text: typing and the clear
 * button both report through `onChangeText`, and the button is there only while `value` isn't
 * empty.
 */
import { Image, StyleSheet, type TextInputProps, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { TextInput } from './TextInput';

/**
 * The caller's `style` goes to the box, not to the input. The other props are spread after the
 * defaults, so they can replace the return key and the spoken label.
 */
type Props = TextInputProps & { value: string; placeholder: string; onChangeText: (text: string) => void };

/** Where the name of something is typed that is looked for. */
export const SearchField = ({ style, ...input }: Props) => (
  <View style={[styles.box, style]}>
    <Image source={require('@/res/search/icon_search.png')} />
    <TextInput returnKeyType="search" accessibilityLabel={input.placeholder} {...input} style={styles.input} />
    {input.value !== '' && (
      <UIButtonWithImage
        source={require('@/res/search/search_cancel.png')}
        label={I18n.t('spoken.clear')}
        btnStyle={styles.clear}
        onPress={() => input.onChangeText('')}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    ...Styles.row,
    gap: 6,
    height: 36,
    paddingLeft: 12,
    borderRadius: 18,
    backgroundColor: Colors.gray_F6F5FA,
  },
  input: { flex: 1, minWidth: 0, height: 44 },
  clear: { width: 44, height: 44 },
});

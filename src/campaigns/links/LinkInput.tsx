/*
 * Shows one link in a text field with a single button at its end. The parent owns the text:
 * typing, clearing and pasting all go through onChange and come back as the link prop, while the
 * only state kept here is whether the field has the focus. Without onChange the field can't be
 * edited and the button copies.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { copy } from '@/app/share/copy';
import { clipboard } from '@/platform/clipboard';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { Styles } from '@/ui/Styles';

type Props = {
  /**
   * Read out for the field by screen readers, as the input itself has no visible label.
   */
  name: string;
  link: string;
  /**
   * Still true after the text was replaced, as it follows the work's status and not what is typed.
   */
  isRejected: boolean;
  /** Missing where the link can only be read and copied. */
  onChange?: (link: string) => void;
};

/** A link with a button that copies, pastes or clears it, whichever serves. */
export function LinkInput({ name, link, isRejected, onChange }: Props) {
  const [focused, setFocused] = useState(false);
  // A rejected link offers copying as long as there is text, and pasting once it is emptied. For
  // other links that can be changed, text brings the clear button and an empty field the paste
  // button. Without onChange this is always true, even for an empty link, which is why the other
  // two buttons can call onChange without a check.
  const isToCopy = !onChange || (isRejected && link !== '');
  return (
    <View style={[styles.box, focused && styles.focused, !onChange && styles.closed]}>
      <TextInput
        accessibilityLabel={name}
        value={link}
        placeholder={DRIVE}
        keyboardType="url"
        returnKeyType="done"
        editable={!!onChange}
        selectTextOnFocus={isToCopy} // what is typed or pasted then takes its place
        style={[styles.input, !onChange && styles.closedText]}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {isToCopy ? (
        <TextButton text={I18n.t('copy')} onPress={() => copy(link)} />
      ) : link ? (
        <UIButtonWithImage
          source={require('@/res/home/Mission/missionClear.png')}
          label={I18n.t('spoken.clear')}
          btnStyle={styles.button}
          onPress={() => onChange('')}
        />
      ) : (
        <TextButton text={I18n.t('mission.paste')} onPress={async () => onChange(await clipboard.read())} />
      )}
    </View>
  );
}

/**
 * Only a hint at the form of a link; it is never handed on as a value.
 */
const DRIVE = 'https://drive.google.com/…';

const TextButton = (props: { text: string; onPress: () => void }) => (
  <UIButtonWithSingleText {...props} btnStyle={styles.button} textStyle={styles.buttonText} />
);

/**
 * The box draws the border for both the field and the button, so focus colours the frame around
 * the two. The minWidth of 0 lets the field shrink beside the button, which keeps its width of 65
 * however long the link is.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: 46,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray_D9D9D9,
    backgroundColor: Colors.white,
  },
  focused: { borderColor: Colors.black_000 },
  closed: { backgroundColor: '#F8F9FA' },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 12 },
  closedText: { color: Colors.gray_808080 },
  button: { width: 65, borderLeftWidth: 1, borderColor: Colors.gray_D9D9D9 },
  buttonText: { ...Styles.size_12 },
});

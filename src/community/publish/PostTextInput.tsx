/*
 * Shows a text field with a count below it. The text is the page's: each change goes up and comes
 * back as the value.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Limit and count share it, so they can't differ. Length is in UTF-16 units, so an emoji takes two
 * or more.
 */
const LONGEST = 280;

/** What the user writes in a post, and how long it is. */
export const PostTextInput = ({ value, onChange }: { value: string; onChange: (text: string) => void }) => (
  <View style={styles.column}>
    <TextInput
      multiline
      maxLength={LONGEST}
      accessibilityLabel={I18n.t('community.addContent')}
      placeholder={I18n.t('community.addContent')}
      value={value}
      onChangeText={onChange}
      style={styles.input}
    />
    <Text style={styles.count}>
      {value.length}/{LONGEST}
    </Text>
  </View>
);

/**
 * Without `textAlignVertical`, Android would centre a short text in the field's height.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: 8 },
  input: { minHeight: 108, lineHeight: 20, textAlignVertical: 'top' },
  count: { ...Styles.size_12, textAlign: 'right', color: Colors.gray_999 },
});

/*
 * A titled text field of several lines with a count of what has been typed. The text belongs to
 * the caller: each change goes out through `onChange` and shows only when it comes back as
 * `value`.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Both the field's limit and the number shown after the slash, so the two can't drift apart.
 */
const LONGEST = 100;

/** What is wrong with a post, in the user's own words. */
export const DescriptionInput = ({ value, onChange }: { value: string; onChange: (text: string) => void }) => (
  <View style={styles.column}>
    <View style={Styles.between}>
      <Text style={styles.title}>{I18n.t('community.description')}</Text>
      <Text style={styles.count}>
        {value.length}/{LONGEST}
      </Text>
    </View>
    <TextInput
      multiline
      maxLength={LONGEST}
      accessibilityLabel={I18n.t('community.description')}
      value={value}
      onChangeText={onChange}
      style={styles.input}
    />
  </View>
);

/**
 * The field starts at a height of 98. On Android the text of a tall field would stand in the
 * middle without `textAlignVertical`.
 */
const styles = StyleSheet.create({
  column: { gap: 10, marginTop: 20 },
  title: { fontWeight: '500' },
  count: { ...Styles.size_10, color: Colors.gray_999 },
  input: {
    minHeight: 98,
    padding: 12,
    paddingVertical: 12,
    borderRadius: 8,
    lineHeight: 20,
    textAlignVertical: 'top',
    backgroundColor: Colors.gray_F7F7F7,
  },
});

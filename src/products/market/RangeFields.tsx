/*
 * Shows a range as two text fields and turns each edit into a new range. It keeps no state: the
 * typed text goes with the current range through withMin or withMax to onChange, and the fields
 * then show what comes back in the range prop.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type Range, withMax, withMin } from './ranges';

type Props = {
  range: Range;
  onChange: (range: Range) => void;
  /** The highest number that a bound can have. */
  limit?: number;
  /** The unit, before or after each number. */
  before?: string;
  after?: string;
};

/** Where both bounds of a range can be typed. */
export function RangeFields({ range, onChange, limit, before, after }: Props) {
  // A bound that isn't set shows as an empty field, so its placeholder can be read.
  const { min = '', max = '' } = range;
  // This is called as a function, not used as a component: one defined here would be new at each
  // render, and its input would be mounted anew and lose focus.
  const renderField = (name: string, value: string, onChangeText: (typed: string) => void) => (
    <View style={styles.field}>
      {before && <Text>{before}</Text>}
      <TextInput
        accessibilityLabel={name}
        placeholder={name}
        keyboardType="number-pad"
        value={value}
        onChangeText={onChangeText}
        style={styles.input}
      />
      {after && <Text>{after}</Text>}
    </View>
  );
  // A maximum of NO_LIMIT is shown as words, not as its value.
  return (
    <View style={styles.row}>
      {renderField(I18n.t('aitools.min'), String(min), (typed) => onChange(withMin(range, typed, limit)))}
      <View style={styles.dash} />
      {renderField(I18n.t('aitools.max'), max === NO_LIMIT ? I18n.t('aitools.unLimitText') : String(max), (typed) =>
        onChange(withMax(range, typed, limit)),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 8 },
  field: {
    ...Styles.row,
    flex: 1,
    gap: 4,
    height: 44,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: Colors.gray_F6F5FA,
  },
  input: { flex: 1, minWidth: 0, height: 44 },
  dash: { width: 10, height: 1, backgroundColor: Colors.gray_999 },
});

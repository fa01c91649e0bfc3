import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { isSame, type Range, withMax, withMin } from './ranges';
import { TextInput } from './TextInput';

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
  /** A number with a point, and the field that it is typed into. It stands there until that is left: "10.5", not "105". */
  const [typing, setTyping] = useState<{ withBound: WithBound; typed: string }>();
  const renderField = (name: string, bound: string, withBound: WithBound) => {
    const isTyping = typing?.withBound === withBound && isSame(withBound(range, typing.typed, limit), range);
    return (
      <View style={styles.field}>
        {before && <Text>{before}</Text>}
        <TextInput
          accessibilityLabel={name}
          placeholder={name}
          keyboardType="number-pad"
          value={isTyping ? typing.typed : bound}
          onChangeText={(typed) => {
            setTyping(/^\d+\.[\d.]*$/.test(typed) ? { withBound, typed } : undefined);
            onChange(withBound(range, typed, limit));
          }}
          onBlur={() => setTyping(undefined)}
          style={styles.input}
        />
        {after && <Text>{after}</Text>}
      </View>
    );
  };
  const { min = '', max = '' } = range;
  return (
    <View style={styles.row}>
      {renderField(I18n.t('aitools.min'), String(min), withMin)}
      <View style={styles.dash} />
      {renderField(I18n.t('aitools.max'), max === NO_LIMIT ? I18n.t('aitools.unLimitText') : String(max), withMax)}
    </View>
  );
}

type WithBound = typeof withMin;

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

/*
 * Both buttons come from renderButton, which is given the number that a press would lead to and
 * hands that same number to onChange. The row keeps no state: the figure on it changes only once
 * the parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { SettingRow } from './SettingRow';

type Props = {
  name: string;
  note?: string;
  value: number;
  /**
   * Left out, it defaults to infinity, so the plus stays on at any value.
   */
  max?: number;
  /** What is counted. */
  unit?: string;
  onChange: (value: number) => void;
};

/** A line of the form with a whole number from 1 on. Each press makes it larger or smaller by 1. */
export function NumberRow({ name, note, value, max = Number.POSITIVE_INFINITY, unit, onChange }: Props) {
  const renderButton = (sign: string, next: number) => {
    // The bounds are tested on the number after the press. At value 1 the minus would lead to 0
    // and is off; at value 7 with max 7 the plus would lead to 8 and is off.
    const disabled = next < 1 || next > max;
    return (
      <UIButton
        accessibilityLabel={`${name} ${sign}1`}
        disabled={disabled}
        waitTime={0} // every press counts, however quick
        style={styles.button}
        onPress={() => onChange(next)}
      >
        <View style={styles.face}>
          <Text style={[styles.sign, disabled && styles.faded]}>{sign}</Text>
        </View>
      </UIButton>
    );
  };
  return (
    <SettingRow name={name} note={note}>
      <View style={Styles.row}>
        {renderButton('−', value - 1)}
        <Text style={styles.value}>{value}</Text>
        {renderButton('+', value + 1)}
      </View>
      <Text style={styles.unit}>{unit}</Text>
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  button: { ...Styles.center, width: 44, height: 44 },
  face: { ...Styles.center, width: 28, height: 28, borderRadius: 4, backgroundColor: Colors.gray_F6F5FA },
  sign: { ...Styles.size_18, color: Colors.black_333 },
  faded: { color: Colors.gray_CCC },
  value: { minWidth: 24, fontWeight: '500', textAlign: 'center' },
  unit: { minWidth: 36, textAlign: 'right' },
});

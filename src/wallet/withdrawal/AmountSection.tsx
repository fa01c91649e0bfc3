/*
 * Shows the field for the amount, the balance or a warning below it, and a button that asks for
 * everything. It keeps no state: each change goes up through `onChange` or `onWithdrawAll` and
 * comes back as `typed` and `amount`. The first is text for the field, the second the number that
 * the comparisons use.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { getPriceUnit, moneyText } from '@/app/tools/money';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { FormRow } from '@/ui/forms/FormRow';
import { TextInput } from '@/ui/forms/TextInput';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  /** As it stands in the field. */
  typed: string;
  /** What counts of it. */
  amount: number;
  /**
   * In the same unit as `amount` and `smallest`, since all three are compared directly. `typed` is
   * in the unit that users count in.
   */
  balance: number;
  smallest: number;
  onChange: (text: string) => void;
  onWithdrawAll: () => void;
};

/** How much is withdrawn, and how much there is. */
export function AmountSection({ typed, amount, balance, smallest, onChange, onWithdrawAll }: Props) {
  // The two hints don't exclude each other. With a balance of 80,000 and a smallest withdrawal of
  // 100,000, an amount of 90,000 shows the warning and the minimum. A withdrawal of exactly the
  // balance gives no warning.
  const isTooMuch = amount > balance;
  // Serves as placeholder and as note. The note waits until something is typed, because an empty
  // field shows the placeholder already.
  const smallestText = I18n.t('myIncome.minNumber', { name: moneyText(smallest) });
  return (
    <>
      <FormRow text={I18n.t('myIncome.withdrawNumber')}>
        <View style={styles.amount}>
          <Text style={styles.unit}>{getPriceUnit()}</Text>
          <TextInput
            accessibilityLabel={I18n.t('myIncome.withdrawNumber')}
            placeholder={smallestText}
            keyboardType="number-pad"
            returnKeyType="done"
            value={typed}
            onChangeText={onChange}
            style={[styles.input, typed !== '' && styles.typed]}
          />
        </View>
      </FormRow>
      <View style={styles.balance}>
        {isTooMuch && <Image source={require('@/res/my/withdraw/warn.png')} />}
        <View style={styles.notes}>
          <Text style={[styles.note, isTooMuch && styles.warning]}>
            {isTooMuch ? I18n.t('myIncome.moreAvailable') : `${I18n.t('myIncome.overBalance')}: ${moneyText(balance)}`}
          </Text>
          {typed !== '' && amount < smallest && <Text style={styles.note}>{smallestText}</Text>}
        </View>
        <UIButtonWithSingleText
          text={I18n.t('myIncome.allWithdraw')}
          btnStyle={styles.all}
          textStyle={styles.allText}
          onPress={onWithdrawAll}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  amount: { ...Styles.row, gap: 8 },
  unit: { ...Styles.size_24, fontWeight: '700' },
  input: { flex: 1, minWidth: 0, height: 56 },
  typed: { fontSize: 28, fontWeight: '700' },
  balance: { ...Styles.row, gap: 4, marginHorizontal: 16 },
  notes: { flex: 1 },
  note: { ...Styles.size_12, color: Colors.gray_808080 },
  warning: { color: '#E51716' },
  all: { minHeight: 44, paddingLeft: 12 },
  allText: { ...Styles.size_12, fontWeight: '500', color: Colors.red_FA0C43 },
});

/*
 * Shows a bank or an e-wallet with its logo and name, and a tick once it is chosen.
 */
import { Image, StyleSheet } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { BankEntry } from '../records';
import type { AccountKind } from './accountKinds';

/**
 * `kind` supplies the icon that stands in for the logo. `chosen` can be left out where a tap
 * closes the list at once, as in `WalletSheet`.
 */
type Props = { bank: BankEntry; kind: AccountKind; chosen?: boolean; onPress: (bank: BankEntry) => void };

/**
 * Falls back to the code as `_setBank` in `AccountPage` does, so the form shows the same text as
 * the row.
 */
export const BankRow = ({ bank, kind, chosen, onPress }: Props) => (
  <UIButton aria-selected={chosen} style={styles.row} onPress={() => onPress(bank)}>
    <Picture url={bank.img} askWidth={80} placeholder={kind.icon} style={styles.logo} />
    <Text style={styles.name}>{bank.name || bank.code}</Text>
    {chosen && <Image source={require('@/res/my/withdraw/bank_select.png')} />}
  </UIButton>
);

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 12, minHeight: 52, paddingHorizontal: 16, paddingVertical: 8 },
  logo: { width: 28, height: 28 },
  name: { flex: 1, lineHeight: 20 },
});

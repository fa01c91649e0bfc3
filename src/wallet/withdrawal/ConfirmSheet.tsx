/*
 * Asks for a last confirmation, with the amount, the account and the fee in view. It only displays
 * what it is given and reads the fee from the country's settings. Sending is left to `onConfirm`,
 * which runs when the button is pressed. The fee goes through `toServerAmount` first, because
 * `moneyText` is given amounts in the server's unit, as `amount` already is.
 */
import { Image, StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { moneyText, toServerAmount } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * `amount` is in the server's unit. `account` is finished text for display, either the bank's name
 * or the number as `getBankNumber` gives it, so it can't be used to address the withdrawal.
 */
type Props = { amount: number; account: string; onConfirm: () => void };

/** Names the amount, where it goes and what that costs, before anything is sent. */
export const ConfirmSheet = ({ amount, account, onConfirm }: Props) => (
  <Sheet
    heading={<Image source={require('@/res/my/withdraw/to_bank.png')} style={styles.picture} />}
    foot={<SheetButton title={I18n.t('confirm')} onPress={onConfirm} />}
  >
    <Text style={styles.title}>{I18n.t('myIncome.notification')}</Text>
    <Text style={styles.line}>
      {I18n.t('myIncome.balance')} <Text style={styles.important}>{moneyText(amount)}</Text> {I18n.t('myIncome.allYou')}
    </Text>
    <Text style={styles.line}>
      {I18n.t('myIncome.pullIntoAccount')} <Text style={styles.important}>{account}</Text>
    </Text>
    <View style={styles.fee}>
      <Text style={styles.feeName}>{I18n.t('myIncome.withdrawFee')}</Text>
      <Text>{moneyText(toServerAmount(countrySetting('handleCharge')))}</Text>
    </View>
  </Sheet>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: 24 },
  title: { ...Styles.size_16, marginVertical: 12, fontWeight: '600', textAlign: 'center' },
  line: { lineHeight: 22, textAlign: 'center', color: Colors.gray_666 },
  important: { fontWeight: '600', color: Colors.red_FA0C43 },
  fee: { ...Styles.between, marginTop: 16, paddingTop: 12, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  feeName: { color: Colors.gray_808080 },
});

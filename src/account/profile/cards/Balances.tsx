/*
 * Shows three amounts on one card, each of which opens its own ledger or score page. The money
 * fills the upper row, coins and sample points share the lower one. The amounts come from the
 * user's record in UserModel, and the component observes it, so they follow when the record
 * changes. Guests see the same layout with dashes.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { amountText, moneyText } from '@/app/tools/money';
import { UIButton } from '@/ui/buttons/UIButton';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { balanceOf } from '@/wallet/balance';
import { openOwnPage } from '../openOwnPage';
import { Card } from './Card';

/** What the user owns: money, coins and points for samples. */
export const Balances = observer(function Balances() {
  // Colours depend on the look, so they are set beside the styles below, which hold sizes and
  // spacing.
  const { text, line, faintText } = useContext(Look);
  const { isLogin, userInfo } = UserModel;
  // A guest gets "-" instead of a number, so an unknown balance doesn't read as zero. The value is
  // worked out before this is called, for guests too, so the formatting has to cope with their
  // record.
  const shown = (value: string) => (isLogin ? value : '-');
  // The buttons stay pressable for guests; what happens then is left to openOwnPage.
  return (
    <Card>
      <UIButton style={styles.balance} onPress={() => openOwnPage('LedgerPage')}>
        <View>
          <Text style={[styles.money, { color: text }]}>{shown(moneyText(balanceOf(userInfo)))}</Text>
          <Text style={[styles.name, { color: faintText }]}>{I18n.t('my.myBalance')}</Text>
        </View>
        <Image source={require('@/res/my/my_route_button.png')} tintColor={faintText} />
      </UIButton>
      <View style={[styles.counts, { borderColor: line }]}>
        <UIButton style={styles.count} onPress={() => openOwnPage('CoinLedgerPage')}>
          <Text style={[styles.number, { color: text }]}>{shown(amountText(userInfo.gold, true))}</Text>
          <Text style={[styles.name, { color: faintText }]}>{I18n.t('interlock.coin')}</Text>
        </UIButton>
        <View style={[styles.divider, { backgroundColor: line }]} />
        <UIButton style={styles.count} onPress={() => openOwnPage('ScorePage')}>
          <Text style={[styles.number, { color: text }]}>{shown(amountText(userInfo.score, true))}</Text>
          <Text style={[styles.name, { color: faintText }]}>{I18n.t('my.samplePoint')}</Text>
        </UIButton>
      </View>
    </Card>
  );
});

/**
 * Both counts have flex 1, so they split the width left by the divider evenly, however long the
 * numbers are. The divider's right margin of 16 sets the points off from the line, as the outer
 * margin does for the coins.
 */
const styles = StyleSheet.create({
  balance: { ...Styles.between, paddingVertical: 14, paddingHorizontal: 16 },
  money: { ...Styles.size_24, fontWeight: '700' },
  name: { ...Styles.size_12, marginTop: 4 },
  counts: { flexDirection: 'row', marginHorizontal: 16, borderTopWidth: 1 },
  count: { flex: 1, paddingVertical: 12 },
  number: { ...Styles.size_16, fontWeight: '600' },
  divider: { width: 1, marginVertical: 14, marginRight: 16 },
});

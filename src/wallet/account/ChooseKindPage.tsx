/*
 * Offers a row for each kind of account that the country has. A tap opens `AccountPage` with that
 * kind and with the params this page was given, so an account under `data` reaches the form, which
 * uses it only if it is of the chosen kind.
 */
import { StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AccountRow } from './AccountRow';
import { accountKinds } from './accountKinds';

/** Whether withdrawals go to a bank or, where there are some, to an e-wallet. */
export function ChooseKindPage({ route }: PageProps<'ChooseKindPage'>) {
  // `as const` keeps the exact keys, which are needed to look into `accountKinds` and to name the
  // kind to the next page. The route's params are spread after `kind`, so they must not bring a
  // `kind` of their own: it would replace the one that was tapped.
  const kinds = countrySetting('hasEWallets') ? (['bank', 'wallet'] as const) : (['bank'] as const);
  return (
    <View style={styles.page}>
      <NavBar title={I18n.t('myIncome.selectWithdrawType')} />
      <PageScroll contentContainerStyle={styles.content}>
        <Text style={styles.caption}>{I18n.t('myIncome.withdrawType')}</Text>
        {kinds.map((kind) => (
          <View key={kind} style={styles.kind}>
            <AccountRow
              showCurrency
              icon={accountKinds[kind].icon}
              text={I18n.t(accountKinds[kind].name)}
              onPress={() => NavigationService.navigate('AccountPage', { kind, ...route.params })}
            />
          </View>
        ))}
        <Text style={styles.note}>{I18n.t('myIncome.businessDayText')}</Text>
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingTop: 20, paddingHorizontal: 16 },
  caption: { ...Styles.size_12, fontWeight: '500', color: Colors.gray_666 },
  kind: { borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  note: { ...Styles.size_12, marginTop: 12, color: Colors.gray_999 },
});

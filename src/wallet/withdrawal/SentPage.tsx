/*
 * Shown by `withdraw` after a success. The bar hides its back button, and the button on the page
 * calls `backToLedger`, which returns to the ledger if it is open and otherwise puts it in this
 * page's place. The page takes no parameters and so names neither amount nor account.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { backToLedger } from './backToLedger';

/** Says that a withdrawal has arrived, and when its money will. */
export const SentPage = () => (
  <View style={styles.page}>
    <NavBar title={I18n.t('myIncome.drawMoney')} hideBack />
    <View style={styles.middle}>
      <Image source={require('@/res/my/withdraw/under_way.png')} />
      <Text style={styles.title}>{I18n.t('myIncome.inVerification')}</Text>
      <Text style={styles.note}>{I18n.t('myIncome.businessDayText')}</Text>
      <MainButton outlined title={I18n.t('myIncome.back')} onPress={backToLedger} style={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  middle: { alignItems: 'center', marginTop: 80, paddingHorizontal: 16 },
  title: { ...Styles.size_18, marginTop: 20, fontWeight: '600' },
  note: { marginTop: 10, textAlign: 'center', color: Colors.gray_808080 },
  button: { minWidth: 110, marginTop: 32 },
});

/*
 * Shows one of three things, depending on `account`: the account itself, a row for adding the
 * first one, or a placeholder while it is unknown. Both rows lead to `ChooseKindPage`, and only an
 * existing account is passed along as `data`. The section loads nothing itself: a press on
 * `TryAgain` goes back to the owner through `onTryAgain`.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { getBankNumber } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { FormRow } from '@/ui/forms/FormRow';
import { Outline } from '@/ui/loading/Outline';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AccountRow } from '../account/AccountRow';
import { kindOf } from '../account/accountKinds';
import type { WithdrawAccount } from '../records';

type Props = {
  /** Null without one, and missing while nobody knows. */
  account?: WithdrawAccount | null;
  /**
   * Matters only while `account` is undefined: it then chooses `TryAgain` over the loading
   * outline. With an account or null it changes nothing.
   */
  failed: boolean;
  onTryAgain: () => void;
};

/** Where the money goes. A press leads to another account, or to the first one. */
export function AccountSection({ account, failed, onTryAgain }: Props) {
  // Null and undefined are told apart strictly. A loose check would offer to add an account while
  // the list is still loading.
  return (
    <FormRow text={I18n.t('myIncome.withdrawAccount')}>
      {account && (
        <>
          <AccountRow
            showCurrency
            icon={kindOf(account).icon}
            text={`${I18n.t(kindOf(account).name)}(${getBankNumber(account.accountNumber)})`}
            onPress={() => NavigationService.navigate('ChooseKindPage', { data: account })}
          />
          <Text style={styles.note}>{I18n.t('myIncome.businessDayText')}</Text>
        </>
      )}
      {account === null && (
        <AccountRow
          icon={require('@/res/my/withdraw/add.png')}
          text={I18n.t('myIncome.addNewAccount')}
          onPress={() => NavigationService.navigate('ChooseKindPage')}
        />
      )}
      {account === undefined && (
        <View style={styles.unknown}>{failed ? <TryAgain onPress={onTryAgain} /> : <Outline width={200} />}</View>
      )}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  note: { ...Styles.size_12, marginTop: -4, marginBottom: 12, color: Colors.gray_999 },
  unknown: { justifyContent: 'center', minHeight: 56 },
});

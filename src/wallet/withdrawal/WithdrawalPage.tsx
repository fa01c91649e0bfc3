/*
 * Lets the user choose an amount and sends it to their account once they have confirmed. The
 * account is loaded when the page opens and again whenever `accountChanging` is announced; the
 * amount is kept as the field shows it and converted to the server's unit on each render. The
 * button works only with a known account and an amount from the smallest withdrawal up to the
 * balance. A press opens `ConfirmSheet`, and only its button calls `withdraw`.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { AppEventBus } from '@/app/events/AppEventBus';
import { failureOf } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { whenSettled } from '@/app/requests/submit';
import { UserModel } from '@/app/session/UserModel';
import { moneyText, priceBase, sumOf, toServerAmount, wholeNumber } from '@/app/tools/money';
import { getBankNumber } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { ActiveButton } from '@/ui/forms/ActiveButton';
import { FormScroll } from '@/ui/forms/FormScroll';
import { NavBar } from '@/ui/NavBar';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { RuleButton } from '@/ui/rules/RuleButton';
import { ACCOUNT } from '../account/saveAccount';
import { WITHDRAWAL } from '../ledger/startWithdrawal';
import type { WithdrawAccount } from '../records';
import { typedAmount } from '../typedNumbers';
import { WalletApi } from '../WalletApi';
import { AccountSection } from './AccountSection';
import { AmountSection } from './AmountSection';
import { ConfirmSheet } from './ConfirmSheet';
import { withdraw } from './withdraw';

type State = {
  /** In the unit that users count in: a text as it was typed, or the number that was put in its place. */
  amount: string | number;
  /** Null without one, and missing while nobody knows. */
  account?: WithdrawAccount | null;
  failed: boolean;
};

/** Sends what the user has earned to their bank or e-wallet. */
@observer
export class WithdrawalPage extends Component<PageProps<'WithdrawalPage'>, State> {
  state: State = { amount: '', failed: false };
  private listAccounts = onlyLatest(async () => {
    // Waits for a running change of the account or a running withdrawal, so that the list isn't
    // read while one of them is still under way.
    await Promise.all([ACCOUNT, WITHDRAWAL].map(whenSettled));
    return WalletApi.listAccounts();
  });
  private stopListening?: () => void;

  componentDidMount() {
    // `_loadAccount` is an arrow function in a field, so it keeps its `this` when the event bus or
    // a button calls it.
    this.stopListening = AppEventBus.register('accountChanging', this._loadAccount).remove;
    this._loadAccount();
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { amount, account, failed } = this.state;
    const balance = sumOf(UserModel.userInfo.unlockCoin);
    const smallest = toServerAmount(countrySetting('minWithdrawal'));
    // Typed text goes through `wholeNumber`, and what yields nothing there counts as 0. A number
    // was put in by the page and skips that step: a balance that `priceBase()` doesn't divide
    // evenly keeps its fraction.
    const coinCount = toServerAmount((typeof amount === 'string' ? wholeNumber(amount) : amount) ?? 0);
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('myIncome.withdrawNavTitle')} renderRight={<RuleButton rules={getRules()} />} />
        <FormScroll>
          <AccountSection account={account} failed={failed} onTryAgain={this._loadAccount} />
          <AmountSection
            typed={String(amount)}
            amount={coinCount}
            balance={balance}
            smallest={smallest}
            onChange={(text) => this.setState({ amount: typedAmount(text) })}
            onWithdrawAll={() => this.setState({ amount: balance / priceBase() })}
          />
          <ActiveButton
            title={I18n.t('myIncome.withdrawNow')}
            enabled={Boolean(account) && coinCount >= smallest && coinCount <= balance}
            action={() => account && this._confirm(coinCount, account)}
          />
        </FormScroll>
      </View>
    );
  }

  /** From the beginning of a change the former account counts no longer: nothing is sent before the new one is known. */
  _loadAccount = async () => {
    this.setState({ account: undefined, failed: false });
    try {
      // The first account in the list is the one that is used. An empty or absent list gives null,
      // which offers to add an account, and not undefined, which would look like loading.
      const [account = null] = (await this.listAccounts())?.list ?? [];
      this.setState({ account });
    } catch (failure) {
      failureOf(failure);
      // `account` stays undefined, so the button remains disabled and the section offers another
      // try.
      this.setState({ failed: true });
    }
  };

  /** What counts of the amount stands in its field, too. */
  _confirm(coinCount: number, { id, bankName, accountNumber }: WithdrawAccount) {
    this.setState({ amount: coinCount / priceBase() });
    // Amount and id are fixed when the sheet opens: what is sent is what the sheet names, even if
    // the state has changed since.
    const send = () => withdraw(this.props, { coinCount, withdrawAccountId: id });
    const account = bankName || getBankNumber(accountNumber);
    PageOverlay.show(<ConfirmSheet amount={coinCount} account={account} onConfirm={send} />);
  }
}

/**
 * A function, so that language and country settings are read on each render and not once when the
 * module loads.
 */
const getRules = () => ({
  title: I18n.t('myIncome.withdrawRuleTitle'),
  ruleList: I18n.t('myIncome.withdrawRule', {
    name: moneyText(toServerAmount(countrySetting('handleCharge'))),
    max: moneyText(toServerAmount(countrySetting('minWithdrawal'))),
  }),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});

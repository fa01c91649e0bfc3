/*
 * Collects the holder, the number and the bank or e-wallet of the account for withdrawals and
 * hands them to `submit`. The route's `kind` is read once, when the page is made, and decides the
 * texts, how the number is typed and checked, and which chooser opens. Both choosers report back
 * through `_setBank`. The fields begin with content still held under `ACCOUNT`, else with the
 * account the route brings, else empty. On saving, a bank that wasn't chosen here is first looked
 * up by its name.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { countrySetting } from '@/app/country/CountrySetting';
import { checkPhone } from '@/app/country/checkPhone';
import { AppEventBus } from '@/app/events/AppEventBus';
import { FOR_THE_USER, NOT_SENT, type RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { sentContent, submit } from '@/app/requests/submit';
import { Colors } from '@/ui/Colors';
import { ActiveButton } from '@/ui/forms/ActiveButton';
import { CallingCode } from '@/ui/forms/CallingCode';
import { ChooseRowView } from '@/ui/forms/ChooseRowView';
import { FormScroll } from '@/ui/forms/FormScroll';
import { InputView } from '@/ui/forms/InputView';
import { NavBar } from '@/ui/NavBar';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import type { BankEntry, WithdrawAccount } from '../records';
import { typedAccountNumber } from '../typedNumbers';
import { accountKinds, kindOf } from './accountKinds';
import { ACCOUNT, findBankId, isSaved, saveAccount } from './saveAccount';
import { WalletSheet } from './WalletSheet';

type State = { holder: string; number: string; bankName: string; bankId?: number };

/** The form for the bank account or the e-wallet that withdrawals go to. */
export class AccountPage extends Component<PageProps<'AccountPage'>, State> {
  /**
   * These three fields must keep their order: `kind` reads `isWallet`, and `_begin` reads `kind`
   * while the page is being made.
   */
  private isWallet = this.props.route.params?.kind === 'wallet';
  private kind = this.isWallet ? accountKinds.wallet : accountKinds.bank;
  state = this._begin();

  /** Of an account of the other kind nothing can stay. */
  _begin(): State {
    // Bank and wallet share the key `ACCOUNT`, so the type has to match: content with type 2 must
    // not put a phone number into the bank form, whose type is 1.
    const sent = sentContent<State & { type: number }>(ACCOUNT);
    if (sent?.type === this.kind.type) return sent;
    const account = this.props.route.params?.data;
    const known: Partial<WithdrawAccount> = account && kindOf(account) === this.kind ? account : {};
    const { accountHolderName: holder = '', accountNumber = '', bankName = '' } = known;
    // `bankId` stays undefined here, which makes `_save` look it up. The number becomes a string
    // since the input and `isSaved` work with strings.
    return { holder, number: String(accountNumber), bankName };
  }

  render() {
    const { holder, number, bankName } = this.state;
    // `bankName` and `number` exist in both the state and the kind. Those of the kind stay inside
    // `texts`, so that the labels don't clash with what was typed.
    const { pageTitle, chooseBank, sampleNumber, ...texts } = this.kind;
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t(pageTitle)} />
        <FormScroll>
          <InputView
            text={I18n.t('myIncome.bankUserName')}
            placeholder={I18n.t('myIncome.yourName')}
            value={holder}
            onChangeText={(holder) => this.setState({ holder })}
          />
          <ChooseRowView
            text={I18n.t(texts.bankName)}
            placeholder={I18n.t(chooseBank)}
            value={bankName}
            onPress={this._chooseBank}
          />
          <InputView
            text={I18n.t(texts.number)}
            placeholder={sampleNumber}
            keyboardType="number-pad"
            maxLength={this.isWallet ? 20 : undefined}
            renderLeft={
              this.isWallet && <CallingCode flag={countryPicture('countryImg')} code={countrySetting('countryCode')} />
            }
            value={number}
            onChangeText={(number) => this.setState({ number: this.isWallet ? number : typedAccountNumber(number) })}
          />
          <ActiveButton
            title={I18n.t('myIncome.save')}
            enabled={Boolean(holder && bankName && number)}
            action={this._save}
          />
        </FormScroll>
      </View>
    );
  }

  _chooseBank = () => {
    if (this.isWallet) PageOverlay.show(<WalletSheet onChoose={this._setBank} />);
    else NavigationService.navigate('BankListPage', { updateBankInfo: this._setBank });
  };

  /**
   * A bank without a name is shown by its code. Its id is kept as well, so `_save` needs no search
   * by name.
   */
  _setBank = ({ id, name, code }: BankEntry) => this.setState({ bankId: id, bankName: name || code });

  _save = () => {
    const { holder, number, bankName, bankId } = this.state;
    // The button only asks for fields that aren't empty. A wrong phone number ends here, before
    // anything is submitted.
    if (this.isWallet && !checkPhone(number)) return Toast.info(I18n.t('myIncome.wrongPhone'));
    submit(this.props.navigation, {
      name: ACCOUNT,
      content: { type: this.kind.type, holder, number, bankName, bankId },
      send: async () => {
        // Only a missing id leads to the search. If that finds no bank or several, it throws
        // `NOT_SENT` before `saveAccount` is reached.
        const id = bankId ?? (await findBankId(this.kind.type, bankName));
        await saveAccount({ accountHolderName: holder, accountNumber: number, bankId: id });
      },
      // Compares the bank by name, not by id, since a saved account carries no bank id.
      hasArrived: () => isSaved({ accountHolderName: holder, accountNumber: number, bankName }),
      closes: this.props.route,
      showSuccess: () => NavigationService.returnTo('WithdrawalPage'),
      refusal: this._explain,
    });
    AppEventBus.activate('accountChanging'); // at once: whoever leaves now must not withdraw to the old one
  };

  /**
   * Gives the text to show for a refusal, or nothing. On `NOT_SENT` the emptied bank name also
   * disables the save button until a bank is chosen again.
   */
  _explain = ({ code }: RequestFailure) => {
    if (code === FOR_THE_USER) return; // the server's word stands there already
    if (code !== NOT_SENT) return I18n.t('commitFail');
    this.setState({ bankName: '' }); // there is no such bank any more
    return I18n.t(this.kind.chooseBank);
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});

/*
 * Takes the digits of the code and signs in by itself once the last one is typed, so the page has
 * no button to confirm. The phone number comes from the page before, through the route, and serves
 * both the sign-in and the sending of another code. `ResendLine` decides when another code may be
 * asked for.
 */
import { Component } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AccountApi } from '@/account/AccountApi';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { CodeInput } from '@/ui/forms/CodeInput';
import { LoginHeading } from './LoginHeading';
import { ResendLine } from './ResendLine';
import { signIn } from './signIn';

const LENGTH = 4;

/** The sign-in with a code that was sent to the user's phone. */
export class InputVerifyCode extends Component<PageProps<'InputVerifyCode'>> {
  state = { code: '' };
  /**
   * Read once, when the page is created; a missing number becomes an empty text.
   */
  private number = asText(this.props.route.params?.phone) ?? '';

  render() {
    return (
      <View style={styles.page}>
        <LoginHeading
          title={I18n.t('login_view.input_verify_code')}
          text={I18n.t('login_view.verify_code_prompt')}
          onClose={NavigationService.goBack}
        />
        <CodeInput
          label={I18n.t('login_view.input_verify_code')}
          length={LENGTH}
          value={this.state.code}
          autoComplete="one-time-code"
          keyboardType="number-pad"
          maxLength={LENGTH}
          onChangeText={this._type}
        />
        <ResendLine onResend={this._resend} />
      </View>
    );
  }

  /**
   * Anything but digits is dropped whole: a pasted "12a4" leaves the former value in place, while
   * an empty text passes, so that the code can be deleted. The sign-in takes `code` from the
   * argument, since the state may not have changed yet right after `setState`.
   */
  _type = (code: string) => {
    if (!/^\d*$/.test(code)) return;
    this.setState({ code });
    if (code.length < LENGTH) return;
    Keyboard.dismiss();
    signIn(this.props.route, AccountApi.signInWithCode({ captcha: code, number: this.number }));
  };

  /**
   * The result goes back to `ResendLine`, which starts its count anew only if it is true.
   */
  _resend = () =>
    submit(this.props.navigation, {
      name: 'send code',
      content: this.number,
      send: () => AccountApi.sendCode(this.number),
      showSuccess: () => {}, // the line below counts the time to the next one
      refusal: ({ msg }) => msg,
    });
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24, backgroundColor: Colors.white },
});

/*
 * Collects a phone number and a password in the component's state and checks them on the phone
 * before anything is sent. The number is first completed, then checked by the country's rules, and
 * what passes goes through `AccountApi` to `signIn`, which also gets the route of this page.
 * Choosing another country changes the prefix and the language but keeps what was typed.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { countrySetting } from '@/app/country/CountrySetting';
import { checkPhone } from '@/app/country/checkPhone';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { AgreementNote } from '@/app/web/AgreementNote';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { FormScroll } from '@/ui/forms/FormScroll';
import { Toast } from '@/ui/overlays/Toast';
import { Text } from '@/ui/Text';
import { AccountApi } from '../AccountApi';
import { CountryRow } from './CountryRow';
import { completePhone } from './completePhone';
import { LoginHeading } from './LoginHeading';
import { LoginInput } from './LoginInput';
import { signIn } from './signIn';

/** Developers needn't type it each time. No other build holds it. */
const TEST_PASSWORD = __DEV__ ? process.env.EXPO_PUBLIC_TEST_PASSWORD : undefined;

/** The sign-in of testers and reviewers, who have no TikTok account: with a phone number and a password. */
@observer
export class TesterLoginPage extends Component<PageProps<'TesterLoginPage'>> {
  /**
   * The password is filled in beforehand only if there is a test password and the application
   * isn't being reviewed. The last `||` turns false or undefined into an empty text, as the field
   * needs a string.
   */
  state = { phone: '', password: (!AppModel.reviewing && TEST_PASSWORD) || '', showPassword: false };

  /**
   * `I18n.t` is called anew with each render, so the `forceUpdate` in `onChange` is enough to show
   * the new language. The eye switches `showPassword`, which changes both its own picture and
   * whether the field hides its text.
   */
  render() {
    const { phone, password, showPassword } = this.state;
    return (
      <FormScroll style={styles.page} contentContainerStyle={styles.content}>
        <LoginHeading title={I18n.t('login_view.title')} onClose={NavigationService.goBack} />
        <LoginInput
          icon={require('@/res/login/phone.png')}
          left={<Text>+{countrySetting('countryCode')}</Text>}
          placeholder={I18n.t('login_view.phone_prompt')}
          keyboardType="phone-pad"
          maxLength={20}
          value={phone}
          onChangeText={(phone) => this.setState({ phone })}
        />
        <LoginInput
          icon={require('@/res/login/lock.png')}
          placeholder={I18n.t('login_view.password_prompt')}
          secureTextEntry={!showPassword}
          value={password}
          onChangeText={(password) => this.setState({ password })}
          right={
            <UIButtonWithImage
              source={showPassword ? require('@/res/login/eye.png') : require('@/res/login/close_eye.png')}
              label={I18n.t('spoken.showPassword')}
              btnStyle={styles.eye}
              onPress={() => this.setState({ showPassword: !showPassword })}
            />
          }
        />
        <AgreementNote
          agreement="agreement"
          agree={I18n.t('login_view.agree')}
          link={I18n.t('login_view.privacy')}
          rest={I18n.t('login_view.privacyDesc')}
          style={styles.privacy}
        />
        <CountryRow country={AppModel.country} page={this.props.route} onChange={() => this.forceUpdate()} />
        <MainButton title={I18n.t('login_view.login')} onPress={this._login} style={styles.login} />
      </FormScroll>
    );
  }

  /**
   * The checks go from top to bottom of the form and stop at the first that fails, so one message
   * appears at a time. An empty result of `completePhone` asks for a number; one that is there but
   * doesn't fit is called wrong.
   */
  _login = oneAtATime(async () => {
    const { phone, password } = this.state;
    const number = completePhone(phone);
    if (!number) return Toast.info(I18n.t('login_view.phone_prompt'));
    if (!checkPhone(number)) return Toast.info(I18n.t('login_view.wrong_phone'));
    if (!password) return Toast.info(I18n.t('login_view.password_prompt'));

    // What is sent is the completed number, not the text as typed. Awaiting the sign-in keeps this
    // function's promise open until it has ended, so that `oneAtATime` gets a promise that covers
    // the whole of it.
    await signIn(this.props.route, AccountApi.signInWithPassword({ number, password }));
  });
}

/**
 * The eye's padding of 12 enlarges the area to press, and the margin of -12 keeps its picture at
 * the right edge of the row.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1, paddingHorizontal: 24 },
  eye: { padding: 12, marginRight: -12 },
  privacy: { marginTop: 24, marginBottom: 8 },
  login: { marginTop: 32 },
});

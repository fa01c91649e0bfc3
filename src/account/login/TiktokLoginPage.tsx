/*
 * Signs in two steps: `_authorize` asks TikTok for a grant, and `_login` trades that grant for a
 * session through `UserApi` and `signIn`. An invitation that `AppModel` holds goes along with the
 * grant. Failures of the first step are told here in a toast, those of the second are put into
 * words by `explain`. While the application is being reviewed, a second button leads to the
 * sign-in with a password.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { AppModel } from '@/app/AppModel';
import type { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { UserApi } from '@/app/session/UserApi';
import type { TikTokAuthCode } from '@/app/tiktok/records';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { AgreementNote } from '@/app/web/AgreementNote';
import type { TextKey } from '@/i18n/Translations';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { Toast } from '@/ui/overlays/Toast';
import { PageScroll } from '@/ui/PageScroll';
import { CountryRow } from './CountryRow';
import { LoginHeading } from './LoginHeading';
import { signIn } from './signIn';
import { TiktokButton } from './TiktokButton';

/** Why a sign-in was refused, by code. */
const refusals: Record<number, TextKey> = { 511: 'login.loginFrozenError', 512: 'login.loginOutError' };

/** Where creators sign in, with the consent that they give in TikTok. */
@observer
export class TiktokLoginPage extends Component<PageProps<'TiktokLoginPage'>> {
  /**
   * The row marks Indonesia for ID and Thailand for whatever else is set. `CountryRow` compares a
   * choice with `AppModel.country` and not with this mark, so confirming TH still takes effect
   * when some third country is set.
   */
  render() {
    return (
      <PageScroll style={styles.page} contentContainerStyle={styles.content}>
        <LoginHeading title={I18n.t('login.login')} text={I18n.t('login.welcome')} onClose={NavigationService.goBack} />
        <CountryRow
          title={I18n.t('my.selectCountry')}
          country={AppModel.country === 'ID' ? 'ID' : 'TH'}
          page={this.props.route}
          onChange={() => this.forceUpdate()}
        />
        <TiktokButton onPress={this._authorize} />
        {AppModel.reviewing && (
          <MainButton
            outlined
            title={I18n.t('login.useAccount')}
            onPress={() => NavigationService.navigate('TesterLoginPage')}
            style={styles.account}
          />
        )}
        <AgreementNote
          agreement="agreement"
          agree={I18n.t('login.agree')}
          link={I18n.t('login.privacy')}
          rest={I18n.t('login.privacyDesc')}
          style={styles.privacy}
        />
      </PageScroll>
    );
  }

  /**
   * `_login` is assigned after this field, so it has to be read inside the arrow, at the press;
   * read while the fields are being set up, it would be undefined.
   */
  _authorize = oneAtATime(() => TikTokHelper.getTiktokAuthCode(this.props.route, this._login));

  /**
   * Without a grant nothing is sent, and `isRefused` merely chooses between two messages. The
   * invitation is read after TikTok's answer, not when the page opens. `??` replaces null and
   * undefined; an empty invite code would be sent as it is.
   */
  _login = (grant?: TikTokAuthCode, isRefused?: boolean) => {
    if (!grant) return Toast.info(I18n.t(isRefused ? 'login.unAuthorization' : 'login.loginFailed'));
    const { code, source } = AppModel.actLinkInfo;
    // The server takes the word "string" for a user whom nobody invited.
    const body = { ...grant, inviteCode: code ?? 'string', source: source ?? 'string' };
    return signIn(this.props.route, UserApi.signInWithTiktok(body), explain);
  };
}

/**
 * Codes that aren't in `refusals` get the general message: 511 says that the account is frozen,
 * 500 just that the sign-in failed.
 */
const explain = ({ code }: RequestFailure) => I18n.t(refusals[code] ?? 'login.loginError');

/**
 * `flexGrow` lets the content fill a tall screen, and the automatic margin then pushes the note to
 * its bottom. On a small one the padding still keeps 24 above it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1, paddingHorizontal: 24 },
  privacy: { marginTop: 'auto', paddingTop: 24 },
  account: { marginTop: 16, height: 48, borderRadius: 24 },
});

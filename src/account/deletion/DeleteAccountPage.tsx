/*
 * Leads the user through deleting the account: tick the agreement, confirm in an alert, then send
 * the request. `_ask` guards the first step and `_delete` does the rest. A success signs the user
 * out and ends at the login page, while a refusal goes to `_explain`, which may point to what is
 * still open.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { PageFoot } from '@/ui/PageFoot';
import { AccountApi } from '../AccountApi';
import { Agreement } from './Agreement';
import { Consequences } from './Consequences';

/** What still keeps an account from being deleted, by refusal code, and the page that shows it. */
const obstacles: Record<number, { text: TextKey; page: 'AffiliateOrdersPage' | 'SampleRequestsPage' | 'LedgerPage' }> =
  {
    520: { text: 'my.orderNotify', page: 'AffiliateOrdersPage' },
    521: { text: 'my.sampleNotify', page: 'SampleRequestsPage' },
    522: { text: 'my.paymentNotify', page: 'LedgerPage' },
  };

/** Deletes the user's account, once they know what that means. */
export class DeleteAccountPage extends Component<PageProps<'DeleteAccountPage'>> {
  /**
   * Not kept anywhere else, so the user has to agree anew whenever the page is opened.
   */
  state = { isAgree: false };

  render() {
    const { isAgree } = this.state;
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('my.deleteAccount')} />
        <ScrollView contentContainerStyle={styles.texts}>
          <Consequences />
          <Agreement checked={isAgree} onPress={() => this.setState({ isAgree: !isAgree })} />
        </ScrollView>
        <PageFoot>
          <MainButton title={I18n.t('my.fileDelete')} onPress={this._ask} />
        </PageFoot>
      </View>
    );
  }

  _ask = () => {
    // The button can be pressed without the tick, and this message tells what is lacking.
    if (!this.state.isAgree) return Toast.info(I18n.t('my.checkNotice'));
    showAlert({
      title: I18n.t('my.sureRemove'),
      text: I18n.t('my.sureRemoveText'),
      buttons: [{ title: I18n.t('cancel') }, { title: I18n.t('confirm'), onPress: this._delete }],
    });
  };

  _delete = async () => {
    // Remembered before the request, because the session may change while it runs.
    const { token } = UserModel;
    // `isGone` counts the deletion as arrived only if the user request fails with `needsUser`.
    // Another failure, such as a lost connection, proves nothing.
    const isDone = await submit(this.props.navigation, {
      name: 'delete account',
      send: AccountApi.deleteAccount,
      hasArrived: isGone,
      refusal: this._explain,
    });
    // An empty token passes, since this user's session may have ended already. With "a" before and
    // "b" now, going on would sign out the wrong user.
    if (!isDone || (UserModel.token && UserModel.token !== token)) return; // or somebody else has signed in
    Toast.info(I18n.t('my.successDelete'));
    await LoginHelper.signOut();
    // Leaves this page before the login page opens, so that the login page does not lie on top of
    // it.
    NavigationService.backHome();
    NavigationService.navigate('TiktokLoginPage');
  };

  /**
   * Returns a text for a plain refusal, and nothing when it shows an alert of its own. Code 521,
   * for example, offers the way to `SampleRequestsPage`.
   */
  _explain = ({ code }: RequestFailure) => {
    const obstacle = obstacles[code];
    // If the user has moved on to another page, the alert would interrupt them there, so even a
    // known obstacle gets the general text.
    if (!obstacle || !this.props.navigation.isFocused()) return I18n.t('my.failDelete');
    showAlert({
      title: I18n.t('my.information'),
      text: I18n.t(obstacle.text),
      buttons: [{ title: I18n.t('my.lookNow'), onPress: () => NavigationService.navigate(obstacle.page) }],
    });
  };
}

/** The server no longer knows who asks. */
const isGone = () =>
  UserApi.get().then(
    () => false,
    ({ needsUser }: RequestFailure) => needsUser,
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  texts: { padding: 16 },
});

import { runInAction } from 'mobx';
import { AppModel } from '@/app/AppModel';
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService, navigationRef } from '@/app/navigation/NavigationService';
import { asRecord } from '@/app/tools/untrusted';
import type { UserInfo } from './UserInfo';
import { UserModel } from './UserModel';

/** What the server gives whoever signs in, by whatever way. */
export type LoginResult = { token: string; user: UserInfo };

export const LoginHelper = {
  /** Begins the session of the user who has just signed in. One that is still open ends. Fails when the answer names none. */
  async afterLogin(answer: LoginResult) {
    const { token, user } = asRecord(answer) ?? {};
    if (!token || !user?.userId) throw new RequestFailure(NO_ANSWER, I18n.t('error.systemErr'));
    if (UserModel.token) await UserModel.clearUserInfoAndToken().catch(() => {}); // the new token replaces the old one
    await runInAction(() => Promise.all([UserModel.saveToken(token), UserModel.saveUserInfo(user)]));
  },

  /** Ends the session. An invitation that waited for this user goes with it; the caller closes their pages. */
  async signOut() {
    await UserModel.clearUserInfoAndToken();
    UserModel.formerId = undefined;
    AppModel.setActLinkInfo();
  },

  /** Whether somebody is signed in. If not, the sign-in opens: `if (!LoginHelper.checkLogin()) return;` */
  checkLogin() {
    if (!UserModel.token) LoginHelper.signInHere();
    return Boolean(UserModel.token);
  },

  /** Whether the sign-in is open, be it below other pages. */
  isAsking: () => NavigationService.openPages().some(({ name }) => name === 'TiktokLoginPage'),

  /** Opens the sign-in, which leads back to the present page. */
  signInHere() {
    const { key, name = 'home', params } = navigationRef.getCurrentRoute() ?? {};
    NavigationService.navigate('TiktokLoginPage', { next: { key, name, params } });
  },
};

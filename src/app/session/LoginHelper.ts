import { runInAction } from 'mobx';
import { AppModel } from '@/app/AppModel';
import { NavigationService, navigationRef } from '@/app/navigation/NavigationService';
import type { UserInfo } from './UserInfo';
import { UserModel } from './UserModel';

/** What the server gives whoever signs in, by whatever way. */
export type LoginResult = { token: string; user: UserInfo };

export const LoginHelper = {
  /** Begins the session of the user who has just signed in. One that is still open ends. */
  async afterLogin({ token, user }: LoginResult) {
    if (UserModel.token) await UserModel.clearUserInfoAndToken().catch(() => {}); // the new token replaces the old one
    await runInAction(() => Promise.all([UserModel.saveToken(token), UserModel.saveUserInfo(user)]));
  },

  /** Ends the session. An invitation that waited for this user goes with it. */
  async signOut() {
    await UserModel.clearUserInfoAndToken();
    AppModel.setActLinkInfo();
  },

  /** Whether somebody is signed in. If not, the sign-in opens: `if (!LoginHelper.checkLogin()) return;` */
  checkLogin() {
    if (!UserModel.token) LoginHelper.signInHere();
    return Boolean(UserModel.token);
  },

  /** Opens the sign-in, which leads back to the present page: it begins anew, for whoever it will be. */
  signInHere() {
    const { name = 'home', params } = navigationRef.getCurrentRoute() ?? {};
    NavigationService.navigate('login', { next: { name, params } });
  },
};

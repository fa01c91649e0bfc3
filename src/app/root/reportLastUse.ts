import type { AppStateStatus } from 'react-native';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';

/** Tells the server when a signed-in user leaves the application. */
export function reportLastUse(state: AppStateStatus) {
  if (state !== 'active' && UserModel.isLogin) UserApi.api_last_login_time().catch(() => {});
}

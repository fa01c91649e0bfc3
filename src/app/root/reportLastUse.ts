import type { AppStateStatus } from 'react-native';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';

/** Tells the server when a signed-in user leaves the application. A look at an iPhone's control centre isn't leaving. */
export function reportLastUse(state: AppStateStatus) {
  if (state === 'background' && UserModel.isLogin) UserApi.reportUse().catch(() => {});
}

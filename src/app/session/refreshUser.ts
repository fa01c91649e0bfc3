import { asRecord } from '@/app/tools/untrusted';
import { UserApi } from './UserApi';
import type { ISInfo, UserInfo } from './UserInfo';
import { UserModel } from './UserModel';

/**
 * Asks the server for the user's record, after whatever may have changed it. Never rejects.
 * `callback` gets the former record too, so that a page can notice a new level or team leader.
 */
export function updateUserInfo(callback?: (previous: Partial<UserInfo>, current: UserInfo) => void) {
  return forThisSession(UserApi.get(), (current) => {
    if (!asRecord(current)) return;
    const previous = UserModel.userInfo;
    UserModel.saveUserInfo(current);
    callback?.(previous, current);
  });
}

/** Asks who the user's agent is. */
export function getISInfo(callback?: (agent: ISInfo) => void) {
  return forThisSession(UserApi.getAgent(), (answer) => {
    UserModel.setISInfo({ ...asRecord(answer), success: true });
    callback?.(UserModel.iSInfo);
  });
}

/** A failure changes nothing. Nor does an answer for a user who has signed out meanwhile. */
function forThisSession<Data>(request: Promise<Data>, receive: (data: Data) => void) {
  const { token } = UserModel;
  return request.then(
    (data) => {
      if (token === UserModel.token) receive(data);
    },
    () => {},
  );
}

import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { whenElsewhere } from '@/app/navigation/whenElsewhere';
import { inOrder } from '@/app/requests/inOrder';
import { succeeds } from '@/app/requests/succeeds';
import { asRecord } from '@/app/tools/untrusted';
import { UserApi } from './UserApi';
import { UserModel } from './UserModel';

/** Asks the server for the user's record, after whatever may have changed it. Never rejects: it says whether it has come. */
export const updateUserInfo = keepUpToDate(
  async () => {
    const user = asRecord(await UserApi.get());
    if (!user) throw new RequestFailure(EMPTY_ANSWER, 'A user was expected');
    return user;
  },
  (user) => UserModel.saveUserInfo(user),
);

/** Asks who the user's agent is, in the same way. */
export const getISInfo = keepUpToDate(
  () => UserApi.getAgent(),
  (agent) => UserModel.setISInfo({ ...asRecord(agent), success: true }),
);

/**
 * An old answer replaces no newer one, and nobody gets another user's. What was lost is asked for again once the user has
 * been elsewhere.
 */
function keepUpToDate<Data>(ask: () => Promise<Data>, receive: (data: Data) => void) {
  const newest = inOrder(async () => ({ token: UserModel.token, data: await ask() }));
  let stopWaiting = () => {};
  return async function load() {
    stopWaiting();
    const hasCome = await succeeds(newest().then(({ token, data }) => token === UserModel.token && receive(data)));
    if (!hasCome) {
      stopWaiting();
      stopWaiting = whenElsewhere(() => UserModel.isLogin && load());
    }
    return hasCome;
  };
}

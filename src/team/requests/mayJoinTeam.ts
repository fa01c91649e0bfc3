import { NO_ANSWER, RequestFailure, SESSION_ENDED } from '@/app/http/RequestFailure';
import { getISInfo, updateUserInfo } from '@/app/session/refreshUser';
import { showFillInviteCode } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';

/** Whether the user may still join a team, as the server says now. Fails when it doesn't say. */
export async function mayJoinTeam() {
  const [isFresh] = await Promise.all([updateUserInfo(), getISInfo()]);
  const mayJoin = showFillInviteCode();
  if (!UserModel.isLogin) throw new RequestFailure(SESSION_ENDED, '');
  if (!isFresh || mayJoin === undefined) throw new RequestFailure(NO_ANSWER, '');
  return mayJoin;
}

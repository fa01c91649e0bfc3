import { type TeamRole, teamRole } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';

/** The role that the profile names: who is a Dervan and a Marbel is shown as a Marbel. */
export const shownRole = (): TeamRole => (UserModel.userInfo.bossStatus ? 'Marbel' : teamRole());

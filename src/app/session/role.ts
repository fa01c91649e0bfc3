import { NavigationService } from '@/app/navigation/NavigationService';
import { isNotEmptyStr } from '@/app/tools/texts';
import { UserModel } from './UserModel';

export type TeamRole = 'Dervan' | 'Marbel' | 'Tollan Pro' | 'Tollan' | 'Wenlo';

/** The user's place in the teams, from the top down. Someone without a team is a Wenlo too. */
export function teamRole(): TeamRole {
  const { partnerStatus, bossStatus, lowerCount = 0 } = UserModel.userInfo;
  if (partnerStatus) return 'Dervan';
  if (bossStatus) return 'Marbel';
  if (sharesWithMarbel()) return 'Tollan Pro';
  return lowerCount > 0 ? 'Tollan' : 'Wenlo';
}

/** Whether a Marbel shares the commission on their own products with the user. A Dervan can have that, too. */
export function sharesWithMarbel() {
  const { bossLowerStatus, currentPct = 0 } = UserModel.userInfo;
  return !!bossLowerStatus && currentPct > 0;
}

export const hasLeader = () => (UserModel.userInfo.upperUserId ?? 0) > 0;
export const hasAgent = () => isNotEmptyStr(UserModel.iSInfo.sysUserId);

/** Dervans and Marbels have no leader above them. */
export const isTopRole = () => ['Dervan', 'Marbel'].includes(teamRole());

/** Whether the profile is dark, as it is for everyone who leads others. */
export const themeIsBlack = () => UserModel.isLogin && teamRole() !== 'Wenlo';

/** Whether the user may still enter an inviter's code. Nobody knows before the server has said who their agent is. */
export function showFillInviteCode() {
  if (!UserModel.isLogin || isTopRole() || hasLeader()) return false;
  return UserModel.iSInfo.success ? !hasAgent() : undefined;
}

/** Opens the user's team home. */
export function openTeamHome() {
  const role = teamRole();
  if (role === 'Dervan') NavigationService.navigate('DervanHomePage');
  else if (role === 'Marbel') NavigationService.navigate('MarbelHomePage');
  else NavigationService.navigate('TollanHomePage');
}

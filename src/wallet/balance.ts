import type { UserInfo } from '@/app/session/UserInfo';
import { sumOf } from '@/app/tools/money';

/** All the user's money: what can be withdrawn and what isn't settled yet. */
export const balanceOf = (user: Partial<UserInfo>) => sumOf(user.unlockCoin, estimatedOf(user));

/** What isn't settled yet. Those who lead Tollans also earn by the members of these. */
export function estimatedOf(user: Partial<UserInfo>) {
  const ownAndTeam = sumOf(
    user.salesCoinEstimated,
    user.taskCoinEstimated,
    user.teamCoinEstimated,
    user.teamTaskCoinEstimated,
  );
  const leadsTollans = user.partnerStatus || user.bossStatus;
  return leadsTollans ? sumOf(ownAndTeam, user.partnerSalesCoinEstimated, user.partnerTaskCoinEstimated) : ownAndTeam;
}

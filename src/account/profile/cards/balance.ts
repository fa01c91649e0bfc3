import type { UserInfo } from '@/app/session/UserInfo';
import { sumOf } from '@/app/tools/money';

/** All the user's money: what can be withdrawn and what isn't settled yet. */
export function balanceOf(user: Partial<UserInfo>) {
  const ownAndTeam = sumOf(
    user.unlockCoin,
    user.salesCoinEstimated,
    user.taskCoinEstimated,
    user.teamCoinEstimated,
    user.teamTaskCoinEstimated,
  );
  const leadsTeams = user.partnerStatus || user.bossStatus;
  return leadsTeams ? sumOf(ownAndTeam, user.partnerSalesCoinEstimated, user.partnerTaskCoinEstimated) : ownAndTeam;
}

import type { MoneyAmount } from '@/app/tools/money';
import type { LowerUserInfo } from '../records';

/** What the user has earned by one person: by their sales ("good") and campaigns ("task"), estimated and completed. */
export type ContributionBonus = {
  goodTotalSum?: MoneyAmount;
  goodActSum?: MoneyAmount;
  taskTotalSum?: MoneyAmount;
  taskActSum?: MoneyAmount;
};

export const bonusOfMember = (member: LowerUserInfo): ContributionBonus => ({
  goodTotalSum: member.teamSalesCoinEstToUpper,
  goodActSum: member.teamSalesCoinActualToUpper,
  taskTotalSum: member.teamTaskCoinEstToUpper,
  taskActSum: member.teamTaskCoinActualToUpper,
});

export const bonusOfMembersMember = (member: LowerUserInfo): ContributionBonus => ({
  goodTotalSum: member.partnerSalesCoinEstToUpperUpper,
  goodActSum: member.partnerSalesCoinActualToUpperUpper,
  taskTotalSum: member.partnerTaskCoinEstToUpperUpper,
  taskActSum: member.partnerTaskCoinActualToUpperUpper,
});

import { sumOf } from '@/app/tools/money';
import type { LowerUserInfo } from './records';

/** What somebody of the team has sold, and what the user earns by it and by their campaigns. */
export type Contribution = { sales: number; estimated: number; completed: number };

/** What a member brings. */
export const ofMember = (member: LowerUserInfo): Contribution => ({
  sales: sumOf(member.gmvEstToUpper),
  estimated: sumOf(member.teamSalesCoinEstToUpper, member.teamTaskCoinEstToUpper),
  completed: sumOf(member.teamSalesCoinActualToUpper, member.teamTaskCoinActualToUpper),
});

/** What a member brings together with the members of their own. */
export function ofMembersTeam(member: LowerUserInfo): Contribution {
  const { sales, estimated, completed } = ofMember(member);
  return {
    sales: sumOf(sales, member.gmvEstLowerToUpperUpper),
    estimated: sumOf(estimated, member.partnerCoinEstLowerToUpperUpper),
    completed: sumOf(completed, member.partnerCoinActualLowerToUpperUpper),
  };
}

/** Where a list has the sales of a member's member: a Dervan's list, and a Marbel's. The other one may be 0 there. */
export type SalesField = 'gmvEstToUpper' | 'gmvEstToUpperUpper';

/** What a member's member brings. */
export const ofMembersMember = (member: LowerUserInfo, sales: SalesField): Contribution => ({
  sales: sumOf(member[sales]),
  estimated: sumOf(member.partnerSalesCoinEstToUpperUpper, member.partnerTaskCoinEstToUpperUpper),
  completed: sumOf(member.partnerSalesCoinActualToUpperUpper, member.partnerTaskCoinActualToUpperUpper),
});

import { sumOf } from '@/app/tools/money';
import { memberFields } from './memberFields';
import type { LowerUserInfo } from './records';

/** What somebody of the team has sold, and what the user earns by it and by their campaigns. */
export type Contribution = { sales: number; estimated: number; completed: number };

const bonusesOf = (member: LowerUserInfo, who: 'own' | 'membersMember') => {
  const { affiliateEstimated, affiliateCompleted, campaignEstimated, campaignCompleted } = memberFields[who];
  return {
    estimated: sumOf(member[affiliateEstimated], member[campaignEstimated]),
    completed: sumOf(member[affiliateCompleted], member[campaignCompleted]),
  };
};

/** What a member brings. */
export const ofMember = (member: LowerUserInfo): Contribution => ({
  sales: sumOf(member[memberFields.own.sales]),
  ...bonusesOf(member, 'own'),
});

/** What a member brings together with the members of their own. */
export function ofMembersTeam(member: LowerUserInfo): Contribution {
  const { sales, estimated, completed } = ofMember(member);
  return {
    sales: sumOf(sales, member[memberFields.lower.sales]),
    estimated: sumOf(estimated, member.partnerCoinEstLowerToUpperUpper),
    completed: sumOf(completed, member.partnerCoinActualLowerToUpperUpper),
  };
}

/** Where a list has the sales of a member's member: a Dervan's list, and a Marbel's. The other one may be 0 there. */
export type SalesField = 'gmvEstToUpper' | 'gmvEstToUpperUpper';

/** What a member's member brings. */
export const ofMembersMember = (member: LowerUserInfo, sales: SalesField): Contribution => ({
  sales: sumOf(member[sales]),
  ...bonusesOf(member, 'membersMember'),
});

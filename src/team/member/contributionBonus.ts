import type { MoneyAmount } from '@/app/tools/money';
import { memberFields } from '../memberFields';
import type { LowerUserInfo } from '../records';

/** What the user has earned by one person: by their sales ("good") and campaigns ("task"), estimated and completed. */
export type ContributionBonus = {
  goodTotalSum?: MoneyAmount;
  goodActSum?: MoneyAmount;
  taskTotalSum?: MoneyAmount;
  taskActSum?: MoneyAmount;
};

/** What a member brings, or a member's member. */
export function bonusOf(member: LowerUserInfo, who: 'own' | 'membersMember'): ContributionBonus {
  const fields = memberFields[who];
  return {
    goodTotalSum: member[fields.affiliateEstimated],
    goodActSum: member[fields.affiliateCompleted],
    taskTotalSum: member[fields.campaignEstimated],
    taskActSum: member[fields.campaignCompleted],
  };
}

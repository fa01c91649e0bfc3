import type { TextKey } from '@/i18n/Translations';
import { IncomeRecordType as Type } from '../records';

/** What a bonus for a campaign is called, and who took part in it, if it wasn't the user: a member, or one of theirs. */
type CampaignBonus = { kind: TextKey; people: readonly { title: TextKey; who: 'user' | 'upperUser' }[] };

const own: CampaignBonus = { kind: 'myIncome.taskBonus', people: [] };
const byMember: CampaignBonus = {
  kind: 'myIncome.teamTaskBonus',
  people: [{ title: 'myIncome.account', who: 'user' }],
};
const byTollan: CampaignBonus = { kind: 'myIncome.tollanTask', people: [{ title: 'myIncome.Tollan', who: 'user' }] };
const byPartner: CampaignBonus = {
  kind: 'myIncome.wenloTaskBonus',
  people: [
    { title: 'myIncome.Wenlo', who: 'user' },
    { title: 'myIncome.Tollan', who: 'upperUser' },
  ],
};

export function campaignBonusOf(type: number, leadsTollans: boolean) {
  if (type === Type.teamCampaign) return leadsTollans ? byTollan : byMember;
  if (type === Type.partnerCampaign) return byPartner;
  return own;
}

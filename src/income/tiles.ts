import { isTopRole } from '@/app/session/role';
import type { TextKey } from '@/i18n/Translations';
import type { Figure } from './figures';

/** A figure with its name, and what a press on the name explains: under the same name, or a heading of its own. */
export type Tile = {
  figure: Figure;
  title: TextKey;
  text: TextKey;
  heading?: TextKey;
  /** Leads on from the value, or shows more below it. */
  onPress?: () => void;
  isOpen?: boolean;
};

export type Whose = 'own' | 'team';

/** What commission can come from. A team brings none by prizes. */
export const commissionKinds = {
  own: ['all', 'income.affiliateOrder', 'income.endorsement', 'income.rewardCampaign'],
  team: ['all', 'income.affiliateOrder', 'income.endorsement'],
} satisfies Record<Whose, TextKey[]>;

/** The estimated and the completed figure of each kind. */
const COMMISSION: Record<Whose, [Figure, Figure][]> = {
  own: [
    ['ownEstimated', 'ownCompleted'],
    ['ownOrdersEstimated', 'ownOrdersCompleted'],
    ['ownCampaignsEstimated', 'ownCampaignsCompleted'],
    ['ownPrizes', 'ownPrizes'],
  ],
  team: [
    ['teamEstimated', 'teamCompleted'],
    ['teamOrdersEstimated', 'teamOrdersCompleted'],
    ['teamCampaignsEstimated', 'teamCampaignsCompleted'],
  ],
};

/** Their explanations. Those who lead Tollans earn by two kinds of members. */
const EXPLANATIONS: Record<Whose | 'leader', [TextKey, TextKey][]> = {
  own: [
    ['income.allEstPersonal', 'income.incomeDataText'],
    ['income.seeEstByTime', 'income.affiliateOrderText'],
    ['income.revenueByTime', 'income.incomeDataByText'],
    ['income.revenueByTime', 'income.incomeDataByText'],
  ],
  team: [
    ['income.totalDataText', 'income.actIncomeByTimeText'],
    ['income.orderDataText', 'income.actIncomeWenloText'],
    ['income.wenloRevenueByTime', 'income.actIncomeWenloByTime'],
  ],
  leader: [
    ['income.totalEstDataText', 'income.partnerIncomeText'],
    ['income.totalOrderDataText', 'income.partnerActIncomeText'],
    ['income.taskRewarText', 'income.partnerRewardText'],
  ],
};

/** Estimated and completed commission of a kind, by its place in `commissionKinds`. */
export function commissionTiles(whose: Whose, kind = 0): Tile[] {
  const figures = COMMISSION[whose][kind];
  const texts = EXPLANATIONS[whose === 'team' && isTopRole() ? 'leader' : whose][kind];
  if (!figures || !texts) return [];
  return [
    { figure: figures[0], title: 'income.estKomisi', text: texts[0] },
    { figure: figures[1], title: 'income.succeedKomisi', text: texts[1] },
  ];
}

/** The same of the user and the team together. */
export const totalTiles: Tile[] = [
  { figure: 'estimated', title: 'income.estKomisi', text: 'income.totalEstKomisiText' },
  { figure: 'completed', title: 'income.succeedKomisi', text: 'income.incomeDataByText' },
];

export const orderTiles: Record<Whose, Tile[]> = {
  own: [
    { figure: 'ownPieces', title: 'team.itemSold', text: 'income.salseOrderText' },
    { figure: 'ownOrders', title: 'income.order', text: 'income.orderNumberText' },
    { figure: 'ownRevenue', title: 'team.incomeEst', text: 'income.estIncomeText' },
    { figure: 'ownProducts', title: 'income.productSold', text: 'income.productSoldText' },
    { figure: 'averageOrder', title: 'income.averagePrice', text: 'income.averagePriceTwoText' },
  ],
  team: [
    { figure: 'teamPieces', title: 'team.itemSold', text: 'income.salseOrderText' },
    { figure: 'teamOrders', title: 'income.order', text: 'income.orderNumberText' },
    { figure: 'teamRevenue', title: 'team.incomeEst', text: 'income.estIncomeText' },
    { figure: 'teamProducts', title: 'income.productSold', text: 'income.productSoldText' },
  ],
};

/** For pages to come. What buyers have paid for good. */
export const settledRevenueTiles: Record<Whose, Tile> = {
  own: { figure: 'ownRevenueCompleted', title: 'team.successIncome', text: 'income.successIncomeText' },
  team: { figure: 'teamRevenueCompleted', title: 'team.successIncome', text: 'income.successIncomeText' },
};

/** How many members have sold something. */
export const sellerTiles = (): Tile[] =>
  isTopRole()
    ? [
        { figure: 'sellingMembers', title: 'income.tollanIsSales', text: 'income.tollanIsSalesText' },
        { figure: 'sellingPartners', title: 'income.wenloIsSales', text: 'income.wenloIsSalesText' },
      ]
    : [{ figure: 'sellingMembers', title: 'income.salesMember', text: 'income.salesMemberText' }];

/** How many members are active, stagnant and inactive, as of now. */
export const activityTiles: Tile[] = [
  { figure: 'activeMembers', title: 'income.activeMember', text: 'income.activeMemberText' },
  { figure: 'stagnantMembers', title: 'income.memberStagnan', text: 'income.memberStagnanText' },
  { figure: 'inactiveMembers', title: 'income.memberInactive', text: 'income.memberInactiveText' },
];

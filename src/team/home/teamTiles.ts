import type { TextKey } from '@/i18n/Translations';
import type { Tile } from '@/income/tiles';

/** What a team has brought its leader: estimated and completed bonus, sales, and pieces sold. */
const teamTiles = (estimated: TextKey, completed: TextKey): Tile[] => [
  { figure: 'teamEstimated', title: 'team.estTeamBonus', heading: 'team.estBonusTeam', text: estimated },
  { figure: 'teamCompleted', title: 'team.successBonus', heading: 'team.successTeamBonus', text: completed },
  { figure: 'teamRevenue', title: 'team.incomeEst', text: 'team.incomeEstText' },
  { figure: 'teamPieces', title: 'team.successIncome', text: 'team.successIncomeText' },
];

export const tollanTiles = teamTiles('team.estBonusTeamText', 'team.successTeamBonusText');

/** Dervans earn by two kinds of members. */
export const dervanTiles = teamTiles('team.partnerEstIncomeText', 'team.partnerSuccessBonus');

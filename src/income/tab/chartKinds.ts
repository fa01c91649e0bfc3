import { isTopRole } from '@/app/session/role';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import type { Tile } from '../tiles';

export type ChartKind = {
  tab: TextKey;
  /** What the curve shows. */
  total: Tile;
  /** The user's part, and the team's. */
  parts: [Tile, Tile];
  /** Red is what one earns. */
  color: string;
};

/** What the chart can tell: what one earns, and what buyers paid. */
export const chartKinds = (): [ChartKind, ChartKind] => [
  {
    tab: 'income.estKomisi',
    color: Colors.red_FA0C43,
    total: { figure: 'estimated', title: 'income.totalEstimasiKomisi', text: 'income.totalEstKomisiText' },
    parts: [
      { figure: 'ownEstimated', title: 'income.personalKomisi', text: 'income.personalKomisiText' },
      { figure: 'teamEstimated', title: 'income.komisiTeam', text: 'income.komisiTeamText' },
    ],
  },
  {
    tab: 'team.incomeEst',
    color: '#6A4BE8',
    total: { figure: 'revenue', title: 'team.totalEstIncome', text: 'income.totalEstIncomeText' },
    parts: [
      { figure: 'ownRevenue', title: 'income.personalIncome', text: 'income.personalIncomeText' },
      isTopRole()
        ? { figure: 'teamRevenue', title: 'income.teamIncome', text: 'income.teamIncomePartnerText' }
        : { figure: 'membersRevenue', title: 'income.teamIncome', text: 'income.teamIncomeText' },
    ],
  },
];

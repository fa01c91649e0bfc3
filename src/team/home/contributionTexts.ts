import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import type { Count } from '@/ui/display/CountRow';
import type { Contribution } from '../contributions';

/** What somebody brings, as it stands on their row. Nothing while it isn't known. */
export const contributionCounts = (brought?: Contribution): Count[] => [
  { name: I18n.t('team.incomeEst'), value: brought && moneyText(brought.sales) },
  { name: I18n.t('team.estimasiBonus'), value: brought && moneyText(brought.estimated) },
  { name: I18n.t('team.successBonus'), value: brought && moneyText(brought.completed) },
];

/** The same to sort members by. */
export const contributionColumns = () => [
  I18n.t('team.estIncome'),
  I18n.t('team.estBonus'),
  I18n.t('team.successBonus'),
];

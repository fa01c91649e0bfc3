import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import { moneyText } from '@/app/tools/money';
import type { Id, TeamSettlement } from '../records';
import { Facts } from './Facts';

type Props = {
  /** What it was for. */
  kind: string;
  /** Missing until it is known. Some bonuses have no number. */
  bonus?: Pick<TeamSettlement, 'amount' | 'settlementTime'> & { settlementId?: Id };
};

/** How much a bonus was, when it came and what for. */
export function BonusHead({ kind, bonus }: Props) {
  return (
    <Facts
      facts={[
        { name: I18n.t('myIncome.total'), value: bonus && moneyText(bonus.amount) },
        { name: I18n.t('myIncome.completionTime'), value: bonus && formatDate(bonus.settlementTime) },
        { name: I18n.t('myIncome.refNo'), value: bonus && (bonus.settlementId ?? null) },
        { name: I18n.t('myIncome.transferType'), value: kind },
      ]}
    />
  );
}

import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import { moneyText } from '@/app/tools/money';
import type { TeamSettlement } from '../records';
import { Facts } from './Facts';

type Props = {
  /** What it was for. */
  kind: string;
  /** Missing until it is known. Some bonuses have no number. */
  bonus?: Pick<TeamSettlement, 'amount' | 'settlementTime'> & { settlementId?: number };
};

/** How much a bonus was, when it came and what for. */
export function BonusHead({ kind, bonus }: Props) {
  const hasNumber = !bonus || bonus.settlementId !== undefined;
  return (
    <Facts
      facts={[
        { name: I18n.t('myIncome.total'), value: bonus && moneyText(bonus.amount) },
        { name: I18n.t('myIncome.completionTime'), value: bonus && formatDate(bonus.settlementTime) },
        ...(hasNumber ? [{ name: I18n.t('myIncome.refNo'), value: bonus?.settlementId }] : []),
        { name: I18n.t('myIncome.transferType'), value: kind },
      ]}
    />
  );
}

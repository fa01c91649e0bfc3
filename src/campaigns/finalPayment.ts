import { moneyText, sumOf } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import type { TaskTerms } from './records';

/** What follows once the first part of a bonus is paid. */
export const finalPayment = ({ award, prepaidAward }: TaskTerms) =>
  ifKnown(award, (whole) => moneyText(sumOf(whole) - sumOf(prepaidAward)));

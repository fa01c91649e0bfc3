/*
 * Turns the two statuses of a withdrawal into the list that `Timeline` draws. The review decides
 * first, and the transfer counts only after an approval. A review of 1 with a transfer of 2 gives
 * `failTransfer`, `passCheck`, `allPass`.
 */
import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import type { TextKey } from '@/i18n/Translations';
import type { WithdrawInfo } from '../records';

const DONE = 1;
const FAILED = 2;

export type Step = { title: TextKey; failed?: boolean; text?: string };

/** How far a withdrawal has come: first it is reviewed, then transferred. The newest step stands first. */
export function stepsOf({ checkStatus, withdrawStatus, ...info }: WithdrawInfo): Step[] {
  const submitted: Step = {
    title: 'myIncome.allPass',
    text: `${formatDate(info.createTime)} (${I18n.t('myIncome.daywork')})`,
  };
  // A denial leaves out `passCheck` and ignores `withdrawStatus`, whatever that says.
  if (checkStatus === FAILED) return [{ title: 'myIncome.withdrawDenied', failed: true, text: info.remark }, submitted];

  const underWay: Step[] = [{ title: 'myIncome.passCheck' }, submitted];
  if (checkStatus !== DONE) return underWay;
  if (withdrawStatus === DONE)
    return [{ title: 'myIncome.successTransfer', text: formatDate(info.updateTime) }, ...underWay];
  if (withdrawStatus === FAILED)
    return [{ title: 'myIncome.failTransfer', failed: true, text: info.withdrawErrorRemark }, ...underWay];
  return underWay;
}

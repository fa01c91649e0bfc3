/*
 * Turns an outcome other than 'sent' into a message. Only 'sentBefore' leaves for the ledger by
 * itself, and only while the page is in focus, so that nobody is pulled away from where they have
 * gone meanwhile.
 */
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { showNoAnswer } from '@/ui/overlays/showNoAnswer';
import { Toast } from '@/ui/overlays/Toast';
import { showOnceADay } from '../ledger/startWithdrawal';
import { backToLedger } from './backToLedger';
import type { Outcome } from './withdraw';

/** Tells why a withdrawal wasn't sent, or that it may have been. */
export function explainOutcome(outcome: Exclude<Outcome, 'sent'>, page: Page) {
  if (outcome === 'unknown') return showNoAnswer(page, I18n.t('myIncome.history'), backToLedger);
  if (outcome !== 'sentBefore')
    return Toast.info(I18n.t(outcome === 'tooMuch' ? 'myIncome.noEnoughMoney' : 'myIncome.withdrawFail'));
  if (!page.isFocused()) return;
  backToLedger();
  showOnceADay();
}

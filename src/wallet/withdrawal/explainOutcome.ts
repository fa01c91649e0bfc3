import { I18n } from '@/app/I18n';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { showOnceADay } from '../ledger/startWithdrawal';
import { backToLedger } from './backToLedger';
import type { Outcome } from './withdraw';

/** Tells why a withdrawal wasn't sent, or that it may have been. */
export function explainOutcome(outcome: Exclude<Outcome, 'sent'>) {
  if (outcome === 'unknown') return leadToLedger();
  if (outcome !== 'sentBefore')
    return Toast.info(I18n.t(outcome === 'tooMuch' ? 'myIncome.noEnoughMoney' : 'myIncome.withdrawFail'));
  backToLedger();
  showOnceADay();
}

const leadToLedger = () =>
  showAlert({
    title: I18n.t('error.netTimeout'),
    text: I18n.t('error.mayHaveArrived'),
    buttons: [{ title: I18n.t('myIncome.history'), onPress: backToLedger }],
  });

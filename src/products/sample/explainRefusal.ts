import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';

const forPoints: Record<number, TextKey> = {
  801: 'goods.productDerived',
  802: 'goods.unEnoughStock',
  803: 'goods.sampleNoCoinError',
  804: 'goods.sampleNoLevelError',
};

const free: Record<number, TextKey> = {
  [-1]: 'error.netTimeout',
  823: 'goods.productDerived',
  824: 'goods.unEnoughStock',
};

/** The user has asked for this product before. */
const repeated: Record<number, TextKey> = {
  825: 'goods.appliedSample',
  826: 'goods.sampleApplied',
  827: 'goods.alreadyAppliedSample',
};

/** Tells why a sample can't be ordered. */
export function explainRefusal(code: number, isFree: boolean) {
  const text = isFree && repeated[code];
  if (text) showAlert({ title: I18n.t('goods.infomation'), text: I18n.t(text), buttons: [{ title: I18n.t('ok') }] });
  else if (isFree) Toast.info(I18n.t(free[code] ?? 'goods.accountReviewFailed'));
  else Toast.info(I18n.t(forPoints[code] ?? 'goods.error'));
}

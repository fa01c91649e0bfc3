import { NO_ANSWER } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { showNoAnswer } from '@/ui/overlays/showNoAnswer';
import { Toast } from '@/ui/overlays/Toast';

const reasons: Record<number, TextKey> = {
  801: 'goods.productDerived',
  802: 'goods.unEnoughStock',
  803: 'goods.sampleNoCoinError',
  804: 'goods.sampleNoLevelError',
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
export function explainRefusal(code: number, isFree: boolean, page: Page) {
  if (code === NO_ANSWER)
    return showNoAnswer(page, I18n.t('my.mySample'), () => NavigationService.navigate('ApplyList'));
  const text = repeated[code];
  if (text && page.isFocused())
    showAlert({ title: I18n.t('goods.infomation'), text: I18n.t(text), buttons: [{ title: I18n.t('ok') }] });
  else Toast.info(I18n.t(text ?? reasons[code] ?? (isFree ? 'goods.accountReviewFailed' : 'goods.error')));
}

import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';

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

/** Tells why a sample can't be ordered: in a sheet, or else by the text that it gives. */
export function explainRefusal(code: number, isFree: boolean, page: Page) {
  const text = repeated[code];
  if (!text || !page.isFocused())
    return I18n.t(text ?? reasons[code] ?? (isFree ? 'goods.accountReviewFailed' : 'goods.error'));
  showAlert({ title: I18n.t('goods.infomation'), text: I18n.t(text), buttons: [{ title: I18n.t('ok') }] });
}

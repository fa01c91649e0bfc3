import { I18n } from '@/app/I18n';

/** How far others may trust a creator to go on following. */
export function creditText(credit?: number) {
  const isKnown = typeof credit === 'number';
  const grade = isKnown && credit >= 0 ? 'good' : isKnown && credit > -10 ? 'medium' : 'less';
  return `${I18n.t('interlock.gredits')}: ${I18n.t(`interlock.${grade}`)}`;
}

import { I18n } from '@/app/I18n';
import { getPriceUnit } from '@/app/tools/money';
import type { RulePageParams } from '@/ui/rules/RulePage';

/** How a Marbel's exclusive commission is shared. */
export const commissionRules = (): RulePageParams => ({
  title: I18n.t('marbel.commissionRule'),
  ruleList: [
    { name: I18n.t('marbel.commissionRateTitle'), value: I18n.t('marbel.commissionRateText') },
    { name: I18n.t('marbel.commissionDivisonTitle'), value: I18n.t('marbel.commissionDivisonText') },
    { name: I18n.t('marbel.forExample'), arr: I18n.t('marbel.forExampleList', { name: getPriceUnit() }) },
  ],
});

import { I18n } from '@/app/I18n';
import type { RulePageParams } from '@/ui/rules/RulePage';
import { getPriceUnit } from './money';

/** Explains the points for free samples, on the page "RulePage". */
export const getScoreRuleList = (): RulePageParams => ({
  title: I18n.t('component.explanationPoint'),
  showRuleIndex: true,
  ruleList: [
    { name: I18n.t('component.usePoint'), value: I18n.t('component.pointToProduct', { name: getPriceUnit() }) },
    { name: I18n.t('component.howToGet'), value: I18n.t('component.getPoint') },
    { name: I18n.t('component.whenAward'), value: I18n.t('component.upon') },
  ],
});

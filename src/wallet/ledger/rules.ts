import { I18n } from '@/app/I18n';
import type { RulePageParams } from '@/ui/rules/RulePage';

/** What cashback is, on the page "RulePage". */
export const getCashbackRules = (): RulePageParams => ({
  title: I18n.t('myIncome.cashbackRule'),
  showRuleIndex: true,
  ruleList: [
    { name: I18n.t('myIncome.whatIsCashback'), value: I18n.t('myIncome.whatIsCashbackText') },
    { name: I18n.t('myIncome.howFindCashback'), value: I18n.t('myIncome.howFindCashbackText') },
    { name: I18n.t('myIncome.whenHasCashback'), value: I18n.t('myIncome.whenHasCashbackText') },
  ],
});

/** Why some of it can't be withdrawn yet, on the same page. */
export const getFrozenRules = (): RulePageParams => ({
  title: I18n.t('myIncome.frozenBalance'),
  bottomText: I18n.t('myIncome.frozenBalanceText'),
  showRuleIndex: true,
  ruleList: [
    { name: I18n.t('myIncome.salesComission'), value: I18n.t('myIncome.salesComissionText') },
    { name: I18n.t('myIncome.taskTeamBonus'), value: I18n.t('myIncome.taskTeamBonusText') },
  ],
});

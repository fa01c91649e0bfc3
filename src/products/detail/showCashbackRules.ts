/*
 * Opens the rule page with three questions about cashback and their answers, translated at each
 * call, so they follow the current language.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';

export function showCashbackRules() {
  NavigationService.navigate('RulePage', {
    title: I18n.t('goods.cashbaskRule'),
    showRuleIndex: true,
    ruleList: [
      { name: I18n.t('goods.whatIsCashback'), value: I18n.t('goods.completeTaskWithdrawn') },
      { name: I18n.t('goods.howGetCashback'), value: I18n.t('goods.getCashback') },
      { name: I18n.t('goods.whenSettle'), value: I18n.t('goods.settle') },
    ],
  });
}

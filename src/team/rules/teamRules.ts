/*
 * Builds the list of rules for `LinkedRulesPage` by the role of whoever leads the team. `rule`
 * makes a plain entry, to which `commissions` and `limit` add a link. The texts and the country's
 * setting are read during the call, so the result holds for that moment; `TeamRuleButton` calls
 * `teamRules` anew on each press.
 */
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import type { TeamRole } from '@/app/session/role';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import type { LinkedRule, LinkedRules } from './LinkedRulesPage';

/**
 * Shared by the two 'marbel' lists. The last list goes without it and keeps the page's own
 * colours.
 */
const grey: Partial<LinkedRules> = {
  indexTextStyle: { fontWeight: '500', color: Colors.gray_808080 },
  valueStyle: { color: Colors.gray_808080 },
};

/** What holds for the team of a Marbel, of a Tollan Pro, or of another Tollan. */
export function teamRules(role: TeamRole): LinkedRules {
  if (role === 'Marbel') {
    // `commissions` has no `text`, so the spread adds the link and keeps the words of the rule.
    const second = { ...rule('marbel.marbelRuleSecond'), ...commissions(true) };
    return { ...grey, ruleList: [rule('marbel.marbelRuleFirst'), second, rule('marbel.marbelRuleThird'), ...common()] };
  }
  if (role === 'Tollan Pro') {
    const first = { ...rule('marbel.tollanProRuleFirst'), ...commissions(false) };
    // The page numbers rules by their place: two of its own, three common ones, and the limit as
    // number 6 where the country has one.
    const ruleList = [first, rule('marbel.tollanProRuleSecond'), ...common(), ...limit('marbel.tollanProRuleSix')];
    return { ...grey, ruleList };
  }
  return {
    ruleList: [
      rule('team.tollanTeamRuleFirst'),
      rule('team.tollanTeamRuleSecond'),
      rule('team.tollanTeamRuleThird'),
      rule('team.tollanTeamRuleFour'),
      rule('team.tollanTeamRuleFive'),
      ...limit('team.teamMaxLimit'),
    ],
  };
}

const rule = (key: TextKey): LinkedRule => ({ text: I18n.t(key) });

/**
 * A function and not a constant, so that the texts are translated at each call and not once on
 * loading.
 */
const common = () => [
  rule('marbel.tollanProRuleThird'),
  rule('marbel.tollanProRuleFour'),
  rule('marbel.tollanProRuleFive'),
];

const commissions = (isBoss: boolean): Partial<LinkedRule> => ({
  linkText: I18n.t('marbel.tollanProRuleFirstLink'),
  linkPageName: 'MarbelIntroductionPage',
  linkPageParams: { isBoss },
});

/** Not every country limits how many members a team may have. */
const limit = (key: TextKey): LinkedRule[] =>
  countrySetting('hasTeamLimits')
    ? [{ ...rule(key), linkText: I18n.t('team.clickMoreDetail'), linkPageName: 'TeamLimitPage' }]
    : [];

/*
 * Shows a fixed page of titled sections from a constant table of text keys, without params or
 * requests. The keys are translated on render, and textOf turns each entry into the one string
 * that RuleView takes, whether or not the rule has parts.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { RuleView } from '@/ui/rules/RuleView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A rule can have parts of its own. */
type CampaignRule = TextKey | { text: TextKey; parts: TextKey[] };

/**
 * Keys stand here rather than texts because the table is built once, when the module loads; texts
 * translated then would keep the language of that moment. A title is also the React key of its
 * section, so it must be unique. A section with a single rule, such as the third, shows no number.
 */
const sections: { title: TextKey; rules: CampaignRule[] }[] = [
  {
    title: 'mission.ruleTitle1',
    rules: ['mission.ruleTitle1Desc1', 'mission.ruleTitle1Desc2', 'mission.ruleTitle1Desc3'],
  },
  {
    title: 'mission.ruleTitle2',
    rules: [
      { text: 'mission.ruleTitle2Desc1', parts: ['mission.ruleTitle2Desc2', 'mission.ruleTitle2Desc3'] },
      'mission.ruleTitle2Desc4',
      'mission.ruleTitle2Desc5',
      'mission.ruleTitle2Desc6',
    ],
  },
  { title: 'mission.ruleTitle3', rules: ['mission.ruleTitle3Desc1'] },
  { title: 'mission.ruleTitle4', rules: ['mission.ruleTitle4Desc1'] },
  {
    title: 'mission.ruleTitle5',
    rules: [
      'mission.ruleTitle5Desc1',
      'mission.ruleTitle5Desc2',
      'mission.ruleTitle5Desc3',
      'mission.ruleTitle5Desc4',
      'mission.ruleTitle5Desc5',
    ],
  },
];

/** The rules of all campaigns. */
export const CampaignRulesPage = () => (
  <View style={styles.page}>
    <NavBar title={I18n.t('mission.campaignRule')} />
    <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
      {sections.map(({ title, rules }) => (
        <View key={title} style={styles.section}>
          <Text style={styles.title}>{I18n.t(title)}</Text>
          {rules.map((rule, index) => (
            <RuleView key={index} rule={textOf(rule)} number={rules.length > 1 ? index + 1 : undefined} />
          ))}
        </View>
      ))}
    </PageScroll>
  </View>
);

function textOf(rule: CampaignRule) {
  if (typeof rule === 'string') return I18n.t(rule);
  // The leading 1 is fixed and not taken from the rule's number, so parts fit only a rule that
  // stands first in its section, as the one in the table does. Its two parts make three lines: the
  // text, then 1.1 and 1.2.
  return [I18n.t(rule.text), ...rule.parts.map((part, index) => `1.${index + 1} ${I18n.t(part)}`)].join('\n');
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  sections: { gap: 24, padding: 16 },
  section: { gap: 8 },
  title: { ...Styles.size_16, fontWeight: '700' },
});

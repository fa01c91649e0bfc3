/*
 * Draws a numbered list of rules that come as route parameters, some with a link to another page.
 * The parameters are checked in spite of their declared types: `LinkedRulesPage` checks the title,
 * the list and the styles, and `RuleRow` the words of each rule. A press on a rule with a link
 * hands its page name and parameters to `openByName`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { LinkedName } from '@/app/navigation/linkedPages';
import { openByName } from '@/app/navigation/openByName';
import type { PageProps } from '@/app/navigation/Routes';
import { asList, asRecord, asText } from '@/app/tools/untrusted';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';

/** A rule, and the page that tells more about it. Only words to press make a link. */
export type LinkedRule = { text: string; linkText?: string; linkPageName?: LinkedName; linkPageParams?: object };

export type LinkedRules = {
  /** "Team Rules", unless it says otherwise. */
  title?: string;
  ruleList: readonly LinkedRule[];
  /**
   * For the number before a rule, while `valueStyle` is for its words. Both come last in their
   * style arrays, so they win over the page's own styles.
   */
  indexTextStyle?: TextStyle;
  valueStyle?: TextStyle;
};

/** The rules of a team. Some lead to a page that tells more. */
export function LinkedRulesPage({ route }: PageProps<'LinkedRulesPage'>) {
  // `Partial`, because a route without parameters leaves all four undefined.
  const { title, ruleList, indexTextStyle, valueStyle }: Partial<LinkedRules> = route.params ?? {};
  // An entry that isn't a record adds nothing to the result. The numbers are given afterwards, so
  // if the second of three entries is dropped, the others are numbered 1 and 2.
  const rules = asList(ruleList).flatMap((rule) => asRecord(rule) ?? []);
  return (
    <View style={styles.page}>
      <NavBar title={asText(title) ?? I18n.t('team.tollanTeamRule')} />
      <PageScroll contentContainerStyle={styles.rules}>
        {rules.length === 0 && <EmptyState />}
        {rules.map((rule, index) => (
          <RuleRow
            key={index}
            number={index + 1}
            rule={rule}
            numberStyle={asRecord(indexTextStyle)}
            textStyle={asRecord(valueStyle)}
          />
        ))}
      </PageScroll>
    </View>
  );
}

type RowProps = {
  number: number;
  rule: LinkedRule;
  numberStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

function RuleRow({ number, rule, numberStyle, textStyle }: RowProps) {
  // The role, the press and the underlined words all hang on this one value, so they can't
  // disagree. A `linkPageName` without words leaves a plain row.
  const link = asText(rule.linkText);
  return (
    <UIButton
      accessibilityRole={link ? 'link' : undefined}
      style={styles.row}
      onPress={link ? () => openByName(rule.linkPageName, asRecord(rule.linkPageParams)) : undefined}
    >
      <Text style={[styles.text, numberStyle]}>{number}.</Text>
      <Text style={[styles.text, styles.rule, textStyle]}>
        {asText(rule.text)}
        {link && ' '}
        {link && <Text style={styles.link}>{link.trim()}</Text>}
      </Text>
    </UIButton>
  );
}

/**
 * `rule` takes the width that the number leaves, so long words wrap beside the number and not
 * below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  rules: { paddingVertical: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 8 },
  text: { lineHeight: 20 },
  rule: { flex: 1 },
  link: { textDecorationLine: 'underline', color: Colors.red_FA0C43 },
});

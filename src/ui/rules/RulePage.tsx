/*
 * Draws a list of rules between a title bar and an optional foot. What it draws comes from the
 * route's parameters, which pass through the helpers of `untrusted` on the way, since their types
 * aren't checked at run time. Each rule is left to `RuleView`; the page only decides its number
 * and hands on the two styles.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import type { PageProps } from '@/app/navigation/Routes';
import { asFlag, asList, asRecord, asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type Rule, RuleView } from './RuleView';

export type RulePageParams = {
  title: string;
  ruleList: readonly Rule[];
  /** Numbers the rules that have headings; plain texts are always numbered. */
  showRuleIndex?: boolean;
  /** Stays at the foot of the page. */
  bottomText?: string;
  /** Lie over the styles of headings and of paragraphs. */
  nameStyle?: TextStyle;
  valueStyle?: TextStyle;
};

/** Explains something, rule by rule. */
export function RulePage({ route }: PageProps<'RulePage'>) {
  // Without parameters the page still opens: taking fields from undefined would throw.
  const params: Partial<RulePageParams> = route.params ?? {};
  const { title, ruleList, showRuleIndex, bottomText, nameStyle, valueStyle } = params;
  const rules = asList(ruleList);
  // The number is the place in the whole list, so a heading without one still counts: a text, a
  // heading and a text show 1, nothing and 3 when `showRuleIndex` is off.
  const isNumbered = (rule: Rule) => typeof rule === 'string' || asFlag(showRuleIndex);
  return (
    <View style={styles.page}>
      <NavBar title={asText(title) ?? ''} />
      <PageScroll contentContainerStyle={styles.rules}>
        {rules.length === 0 && <EmptyState />}
        {rules.map((rule, index) => (
          <RuleView
            key={index}
            rule={rule}
            number={isNumbered(rule) ? index + 1 : undefined}
            nameStyle={asRecord(nameStyle)}
            valueStyle={asRecord(valueStyle)}
          />
        ))}
      </PageScroll>
      {!!bottomText && (
        <PageFoot>
          <Text style={styles.bottom}>{asText(bottomText)}</Text>
        </PageFoot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  rules: { gap: 16, paddingTop: 20, paddingHorizontal: 16 },
  bottom: { ...Styles.size_10, textAlign: 'center', color: Colors.gray_808080 },
});

import { Fragment } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

const steps: { picture: ImageProps['source']; text: TextKey }[] = [
  { picture: require('@/res/interlock/rule_icon01.png'), text: 'interlock.rule.followBtn' },
  { picture: require('@/res/interlock/rule_icon02.png'), text: 'interlock.rule.openTiktok' },
  { picture: require('@/res/interlock/rule_icon03.png'), text: 'interlock.rule.backTo' },
  { picture: require('@/res/interlock/rule_icon04.png'), text: 'interlock.rule.earnCoin' },
];

const ABNORMAL: TextKey = 'interlock.rule.ruleDesc1';

const rules: TextKey[] = [
  'interlock.rule.followSuccess',
  'interlock.rule.ruleTitle1',
  ABNORMAL,
  'interlock.rule.ruleTitle2',
  'interlock.rule.ruleTitle3',
  'interlock.rule.ruleTitle4',
  'interlock.rule.ruleTitle5',
];

/** Explains how a follow brings coins, and how they are lost again. */
export const FollowRulesPage = () => (
  <View style={styles.page}>
    <NavBar title={I18n.t('interlock.rule.followExplanation')} />
    <PageScroll contentContainerStyle={styles.content}>
      <Heading text="interlock.rule.followProgress" />
      {steps.map(({ picture, text }, index) => (
        <Fragment key={text}>
          {index > 0 && <Image source={require('@/res/interlock/rule_arrow.png')} style={styles.arrow} />}
          <View style={styles.step}>
            <Image source={picture} />
            <Text style={styles.stepText}>{I18n.t(text)}</Text>
          </View>
        </Fragment>
      ))}
      <Heading text="interlock.rule.followRules" />
      {rules.map((rule) => (
        <Text key={rule} style={[styles.rule, rule === ABNORMAL && styles.indented]}>
          {I18n.t(rule)}
        </Text>
      ))}
      <Heading text="interlock.rule.ruleTitle6" />
      <Text style={styles.rule}>{I18n.t('interlock.rule.ruleTitle7')}</Text>
    </PageScroll>
  </View>
);

const Heading = ({ text }: { text: TextKey }) => (
  <Text style={styles.heading} accessibilityRole="header">
    {I18n.t(text)}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { gap: 8, paddingHorizontal: 16 },
  heading: { ...Styles.size_16, marginTop: 16, fontWeight: '700' },
  step: { ...Styles.row, gap: 16 },
  stepText: { flex: 1, fontWeight: '600' },
  arrow: { marginLeft: 34 },
  rule: { lineHeight: 21, color: Colors.gray_666 },
  indented: { paddingLeft: 12 },
});

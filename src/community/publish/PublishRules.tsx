/*
 * Shows the rules of publishing below a title, translated and numbered.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { RuleView } from '@/ui/rules/RuleView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * The order here gives the numbers on the screen, from 1 for `community.needReview` to 4 for
 * `community.agree`. The texts are React keys too, so none may stand here twice.
 */
const rules = [
  'community.needReview',
  'community.canChangeTag',
  'community.reportCanDelete',
  'community.agree',
] as const;

/** What users agree to when they publish. */
export const PublishRules = () => (
  <View style={styles.rules}>
    <Text style={styles.title}>{I18n.t('community.warning')}:</Text>
    {rules.map((rule, index) => (
      <RuleView key={rule} rule={I18n.t(rule)} number={index + 1} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  rules: { gap: 4 },
  title: { ...Styles.size_12, fontWeight: '600' },
});

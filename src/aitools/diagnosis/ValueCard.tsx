/*
 * Shows the account's value inside a gauge and, below it, the percentage of others it exceeds.
 * Both the arc and the sentence come from `accountPer`, which is in whole percent, unlike the
 * audience rates in hundredths. So 80 draws the arc to 0.8 and reads "80%". When it is unknown the
 * arc stays at 0, but the text reads "-", so that it isn't taken for a real zero.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { asNumber } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ArcGauge } from './ArcGauge';
import { figureText } from './figures';
import { ResultCard } from './ResultCard';
import type { CheckResult } from './records';

/** What the account is worth, and how many others are worth less. */
export const ValueCard = ({ result: { accountScore, accountPer } }: { result: CheckResult }) => (
  <ResultCard title="diagnosis.accountValue" note="diagnosis.hightContentText">
    <ArcGauge
      size={196}
      strokeWidth={25}
      opening={51}
      trackColor="#E6EAFA"
      arcs={[{ from: 0, to: (asNumber(accountPer) ?? 0) / 100, color: '#FB0250', endColor: '#6FA0FA' }]}
    >
      <Text style={styles.score}>{figureText(accountScore)}</Text>
      <Text style={styles.caption}>{I18n.t('diagnosis.accountValue')}</Text>
    </ArcGauge>
    <Text style={styles.share}>
      {I18n.t('diagnosis.alreadyPast')} <Text style={styles.percent}>{figureText(accountPer, '%')}</Text>{' '}
      {I18n.t('diagnosis.kreatorContent')}
    </Text>
  </ResultCard>
);

/**
 * `percent` is nested in `share`, so it takes over the centring and changes only size, weight and
 * colour.
 */
const styles = StyleSheet.create({
  score: { ...Styles.size_32, fontWeight: '700' },
  caption: { ...Styles.size_12, color: Colors.gray_808080 },
  share: { textAlign: 'center' },
  percent: { ...Styles.size_20, fontWeight: '700', color: Colors.red_FA0C43 },
});

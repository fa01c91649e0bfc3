/*
 * Shows the account's weight on a dial, with a button below that names its band and opens the
 * explanation of all bands.
 */
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { asNumber } from '@/app/tools/untrusted';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { bandName } from './figures';
import { ResultCard } from './ResultCard';
import type { CheckResult } from './records';
import { WeightBandsSheet } from './WeightBandsSheet';
import { WeightDial } from './WeightDial';

/** How much weight TikTok gives the account, and what that means. */
export function WeightCard({ result: { creatorStatus, weightScore } }: { result: CheckResult }) {
  // Without creator status the weight counts as 0, so the dial is off and the band reads "low".
  // With the status but no usable score it stays undefined: the dial reads "-" and the button
  // bears the bands' general name.
  const weight = creatorStatus ? asNumber(weightScore) : 0;
  return (
    <ResultCard title="diagnosis.accountWeight" note="diagnosis.weightValue">
      <WeightDial weight={weight} isOff={!creatorStatus} />
      <UIButton style={styles.button} onPress={() => PageOverlay.show(<WeightBandsSheet />)}>
        <Text style={styles.band}>{I18n.t(bandName(weight))}</Text>
        <Image source={require('@/res/home/Mission/wenhao.png')} tintColor={Colors.red_FA0C43} />
      </UIButton>
    </ResultCard>
  );
}

/**
 * The negative margin cancels the vertical padding: the area to press grows by 12 above and below,
 * and the layout doesn't move.
 */
const styles = StyleSheet.create({
  button: { ...Styles.row, gap: 4, marginVertical: -12, paddingVertical: 12, paddingHorizontal: 12 },
  band: { ...Styles.size_16, fontWeight: '600', color: Colors.red_FA0C43 },
});

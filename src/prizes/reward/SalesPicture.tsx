/*
 * Picks the finished or unfinished picture by the actual sales, and lays texts and figures over
 * it. These are laid out at the fixed width of the drawing and then scaled as a whole to the
 * measured width, so their distances keep fitting the picture. `WidePicture` holds them back until
 * loading the picture has ended.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { RewardActivity, RewardSales } from '../records';
import { SalesFigures } from './SalesFigures';
import { WidePicture } from './WidePicture';

/** The server's pictures are drawn for this width, and leave room at fixed distances from their foot. */
const DRAWN_WIDTH = 375;

type Props = { activity: RewardActivity; sales: RewardSales };

/** How far the user is: one of the prize's pictures, with the figures on it. They grow and shrink as it does. */
export function SalesPicture({ activity, sales }: Props) {
  // Is 0 until the first layout, so the overlay is scaled to nothing rather than shown in a wrong
  // size. At a width of 750 the scale is 2.
  const [width, setWidth] = useState(0);
  // Estimated sales don't count here: with a target of 100, 60 actual and 50 estimated, the gap is
  // 40. An undefined target gives NaN, for which both comparisons are false; then the unfinished
  // picture appears with neither `Gap` nor `Success`.
  const gap = Number(sales.gmvTarget) - sumOf(sales.gmvActual); // no number without a target
  // Also serves as the key of the figures: when it changes they are mounted anew, which closes an
  // open explanation while their row moves from 93 to 163.
  const isReached = gap <= 0;
  return (
    <View style={styles.card} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <WidePicture url={isReached ? activity.imgFinished : activity.imgUnfinished}>
        <View style={[styles.drawing, { transform: [{ scale: width / DRAWN_WIDTH }] }]}>
          {isReached && <Success award={activity.award} />}
          {gap > 0 && <Gap amount={gap} />}
          <SalesFigures key={String(isReached)} sales={sales} bottom={isReached ? 163 : 93} />
        </View>
      </WidePicture>
    </View>
  );
}

type Amount = RewardActivity['award'];

/**
 * Uses the same strip as the last line of `Success`; the two conditions exclude each other, so
 * they never overlap.
 */
const Gap = ({ amount }: { amount: Amount }) => (
  <View style={[styles.line, { bottom: 32, height: 38 }]}>
    <Text style={styles.text}>
      {I18n.t('home.reward.stillAGap')} <Text style={styles.gap}>{moneyText(amount)}</Text> untuk mendapatkan hadiah
    </Text>
  </View>
);

const Success = ({ award }: { award: Amount }) => (
  <>
    <View style={[styles.line, { bottom: 113, height: 34 }]}>
      <Text style={styles.congratulations}>{I18n.t('home.reward.congratulations')}</Text>
    </View>
    <View style={[styles.line, { bottom: 80, height: 31 }]}>
      <Text style={styles.text}>
        {I18n.t('home.reward.getSuccess')} <Text style={styles.award}>{moneyText(award)}</Text>
      </Text>
    </View>
    <View style={[styles.line, { bottom: 32, height: 38 }]}>
      <Text style={styles.text}>{I18n.t('home.reward.delivered')}</Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  card: { marginTop: 16 },
  drawing: { position: 'absolute', bottom: 0, left: 0, width: DRAWN_WIDTH, transformOrigin: 'left bottom' },
  line: { ...Styles.center, position: 'absolute', left: 28, right: 28 },
  text: { ...Styles.size_12, textAlign: 'center', color: Colors.white },
  gap: { ...Styles.size_16, fontWeight: '600', color: Colors.white },
  congratulations: { ...Styles.size_20, fontWeight: '700', color: Colors.white },
  award: { ...Styles.size_20, fontWeight: '700', color: Colors.white },
});

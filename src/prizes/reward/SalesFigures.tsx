/*
 * Places two amounts side by side near the foot of a picture, with a question mark above each.
 * Pressing a mark stores its entry of `sums` as the state, and the bubble takes its text, side and
 * arrow from that entry. All is positioned absolutely, so the parent has to provide the space and
 * say how far from the foot the row stands.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { RewardSales } from '../records';

/** Where each question mark stands, and where its explanation does. */
const sums = [
  { tip: 'home.reward.leftTip', mark: { left: 94 }, bubble: { left: 16 }, arrow: { left: 107 } },
  { tip: 'home.reward.rightTip', mark: { right: 25 }, bubble: { right: 16 }, arrow: { right: 38 } },
] as const;

/**
 * `bottom` is measured in the units of the parent's drawing, before that is scaled.
 */
type Props = { sales: RewardSales; bottom: number };

/** The estimated and the actual sales. A question mark above each tells how it is counted, one at a time. */
export function SalesFigures({ sales: { gmvEstimated, gmvActual }, bottom }: Props) {
  // Holds the chosen entry itself, or undefined while no bubble is open. As there is one value for
  // both marks, pressing the other one replaces the bubble.
  const [explained, explain] = useState<(typeof sums)[number]>();
  return (
    <View style={[styles.row, { bottom }]}>
      <Text style={styles.amount}>{moneyText(sumOf(gmvEstimated, gmvActual))}</Text>
      <Text style={styles.amount}>{moneyText(gmvActual)}</Text>
      {sums.map((sum) => (
        <UIButtonWithImage
          key={sum.tip}
          source={require('@/res/home/reward/question.png')}
          label={I18n.t(sum.tip)}
          btnStyle={[styles.mark, sum.mark]}
          imageStyle={styles.sign}
          onPress={() => explain(sum)}
        />
      ))}
      {explained && (
        <View style={[styles.bubble, explained.bubble]}>
          <Text style={styles.tip}>{I18n.t(explained.tip)}</Text>
          <UIButtonWithImage
            source={require('@/res/home/reward/close.png')}
            label={I18n.t('spoken.close')}
            btnStyle={styles.close}
            onPress={() => explain(undefined)}
          />
          <Image source={require('@/res/home/reward/down.png')} style={[styles.arrow, explained.arrow]} />
        </View>
      )}
    </View>
  );
}

/**
 * The mark's padding widens the area to press, and the positions in `sums` allow for it: on the
 * left the sign begins at 94 + 30 = 124, and the arrow at 16 + 107 = 123, within the bubble.
 * Whoever changes one of these has to move the others.
 */
const styles = StyleSheet.create({
  row: { ...Styles.between, position: 'absolute', left: 0, right: 0, paddingHorizontal: 28 },
  amount: { ...Styles.size_16, width: '48%', paddingLeft: 12, fontWeight: '700', color: Colors.white },
  mark: { position: 'absolute', bottom: 9, padding: 30 },
  sign: { width: 14, height: 14 },
  bubble: {
    position: 'absolute',
    bottom: 58,
    flexDirection: 'row',
    width: 276,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  tip: { ...Styles.size_12, flex: 1 },
  close: { alignSelf: 'flex-start', margin: -14, padding: 14, marginLeft: -6 },
  arrow: { position: 'absolute', bottom: -8 },
});

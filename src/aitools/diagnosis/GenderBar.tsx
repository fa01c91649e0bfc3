/*
 * Draws women and men as two parts of one bar, with the figure of each below. The width is 100
 * times what `shareOf` makes of a rate, so a share of 0.6 fills 60% of the bar.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { shareOf } from './figures';
import { ShareView } from './ShareView';

type Props = {
  /** Of women and of men, in hundredths of a percent. */
  rates: [women?: number, men?: number];
  /**
   * Decides only about the colours of the figures; the widths follow `rates` either way.
   */
  isKnown: boolean;
};

/** How many women and how many men watch. */
export const GenderBar = ({ rates: [women, men], isKnown }: Props) => (
  <View style={styles.block}>
    <View style={styles.line}>
      <Image source={require('@/res/my/dialogsis/girl.png')} />
      <View style={styles.bar}>
        <View style={[styles.women, { width: `${100 * shareOf(women)}%` }]} />
        <View style={[styles.men, { width: `${100 * shareOf(men)}%` }]} />
      </View>
      <Image source={require('@/res/my/dialogsis/boy.png')} />
    </View>
    <View style={Styles.between}>
      <ShareView rate={women} name={I18n.t('diagnosis.women')} color={isKnown ? '#FD25AE' : undefined} />
      <ShareView rate={men} name={I18n.t('diagnosis.men')} color={isKnown ? '#2BDDFC' : undefined} />
    </View>
  </View>
);

/**
 * The grey of `bar` shows wherever the two parts don't fill it. Its hidden overflow cuts their
 * square ends to the round corners.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', gap: 8, marginBottom: 12 },
  line: { ...Styles.row, gap: 8 },
  bar: { flex: 1, flexDirection: 'row', height: 16, borderRadius: 8, overflow: 'hidden', backgroundColor: '#EBEBEB' },
  women: gradient('linear-gradient(90deg, #FD25AE, #F77BC4)'),
  men: gradient('linear-gradient(90deg, #79E7FE, #2BDDFC)'),
});

/*
 * Turns between two estimated sums, this month's and the all-time one, in a vertical `Carousel`
 * with dots over it. Both are read from `earnings`, which the page around it loads, and they can
 * arrive apart, so each has a placeholder of its own.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { fittingSize } from '@/ui/fittingSize';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { earnings } from '../earnings';
import { figureText } from '../figures';
import { Period } from '../periods';

/** What was earned this month, and altogether, in turn. */
export const TotalsTicker = observer(function TotalsTicker() {
  // The `data` is read here and not in `renderItem`, because `observer` tracks what is read while
  // this function itself runs, and a carousel may call `renderItem` later.
  const totals = [
    { title: I18n.t('income.thisMonthKomisi'), heard: earnings.thisMonth.data },
    { title: I18n.t('income.totalEstKomisi'), heard: earnings.in[Period.all].data },
  ];
  // Without data a pale bar takes the place of the sum, so that an unknown amount isn't taken for
  // zero.
  return (
    <Carousel
      items={totals}
      vertical
      turnEvery={3000}
      style={styles.window}
      renderOver={(page) => <PageDots count={totals.length} page={page} style={styles.dots} />}
      renderItem={({ title, heard }) => (
        <View style={styles.total}>
          <Text style={styles.title} numberOfLines={2}>
            {title}
          </Text>
          {heard ? <Amount text={figureText(heard.stats, 'estimated')} /> : <View style={styles.unknown} />}
        </View>
      )}
    />
  );
});

/**
 * The computed size comes last in the array and so wins over the one in `styles.amount`.
 */
const Amount = ({ text }: { text: string }) => (
  <Text style={[styles.amount, { fontSize: fittingSize(text, 230, 24) }]}>{text}</Text>
);

/**
 * The height is fixed, so a page with a sum and one with the bar take the same room. The bottom
 * padding of 8 keeps the text off the dots at the lower edge.
 */
const styles = StyleSheet.create({
  window: { flex: 1, height: 76 },
  dots: { alignSelf: 'flex-start', bottom: 0 },
  total: { flex: 1, justifyContent: 'center', gap: 4, paddingBottom: 8 },
  title: { ...Styles.size_12, color: 'rgba(255, 255, 255, 0.75)' },
  amount: { ...Styles.size_24, fontWeight: '700', color: Colors.white },
  unknown: { width: 140, height: 20, marginVertical: 4, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.15)' },
});

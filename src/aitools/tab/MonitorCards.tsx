/*
 * Two cards side by side: one starts a new monitor, the other opens the list of monitors and tells
 * how many products they have found. Both wait for the same count, in different ways: the first
 * can't be pressed without it, the second can and shows an outline in place of the figure.
 */
import { type ReactNode, useContext } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { gradient } from '@/ui/gradient';
import { Look } from '@/ui/Look';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { MonitorCount } from '../MonitorApi';
import { addMonitor } from '../monitors/addMonitor';

/** The ways to a new product monitor, and to those that the user has. Their count is missing until it is known. */
export function MonitorCards({ count }: { count?: MonitorCount }) {
  const { text: color, faintText } = useContext(Look);
  // addMonitor compares the count with the limit, and a missing one would become NaN, which is
  // never >= 10 and so would pass as room for more. That is why the first card is off until then.
  // A count that has come without goodsCount reads as 0.
  return (
    <View style={styles.row}>
      <Card
        picture={require('@/res/aiTools/find.png')}
        title={I18n.t('monitor.findProduct')}
        disabled={!count}
        style={styles.adding}
        onPress={() => addMonitor(count?.monitorCount, 'tab')}
      >
        <Text style={[styles.words, { color }]}>{I18n.t('monitor.addMonitor')}</Text>
        <Image source={require('@/res/my/white_arrow.png')} />
      </Card>
      <Card
        picture={require('@/res/aiTools/found.png')}
        title={I18n.t('monitor.monitorProduct')}
        style={styles.found}
        onPress={() => NavigationService.navigate('MonitorsPage')}
      >
        <Text style={[styles.words, { color: faintText }]}>{I18n.t('monitor.productNum')}</Text>
        {count ? (
          <Text style={[styles.number, { color }]}>{count.goodsCount ?? 0}</Text>
        ) : (
          <Outline width={24} height={16} />
        )}
      </Card>
    </View>
  );
}

type CardProps = {
  picture: ImageProps['source'];
  title: string;
  disabled?: boolean;
  /**
   * Laid over the common card style, so it wins where both set the same thing.
   */
  style: StyleProp<ViewStyle>;
  onPress: () => void;
  /** Its last line. */
  children: ReactNode;
};

/**
 * disabled and onPress reach UIButton through the rest of the props. The hook inside the markup
 * runs on each render without a condition, as hooks must.
 */
const Card = ({ picture, title, children, style, ...button }: CardProps) => (
  <UIButton {...button} style={[styles.card, style]}>
    <Image source={picture} style={styles.picture} />
    <Text style={[styles.title, { color: useContext(Look).text }]}>{title}</Text>
    <View style={styles.foot}>{children}</View>
  </UIButton>
);

/**
 * The cards of a row are equally high, and the foot's automatic top margin pushes it to the
 * bottom, so the last lines stay level when only one title wraps. Its least height of 20 keeps it
 * steady when a figure replaces the outline of 16.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 8, marginHorizontal: 16 },
  card: { flex: 1, padding: 12, borderRadius: 8 },
  adding: gradient('linear-gradient(135deg, #6A4FE0, #352C5E)'),
  found: gradient('linear-gradient(135deg, #352C5E, #202022)'),
  picture: { width: 44, height: 44, marginBottom: 8 },
  title: { marginBottom: 4, fontWeight: '500' },
  foot: { ...Styles.row, gap: 4, minHeight: 20, marginTop: 'auto' },
  words: { ...Styles.size_12, flexShrink: 1 },
  number: { ...Styles.size_16, fontWeight: '600' },
});

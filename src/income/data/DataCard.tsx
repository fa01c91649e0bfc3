/*
 * Frames tiles as a card and fills them with the figures that the shared `earnings` hold for a
 * period. The card asks for nothing itself: the page around it has to load the period. Until then
 * there are no `stats`, and the tiles show outlines in place of their values.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { earnings } from '../earnings';
import { FigureTiles } from '../FigureTiles';
import { Period } from '../periods';
import type { Tile } from '../tiles';
import { TrendSheet } from './TrendSheet';

type Props = {
  title: string;
  /** Beside the title. */
  right?: ReactNode;
  /** Above the figures. */
  children?: ReactNode;
  /**
   * The trend sheet gets the same tiles, so it is about the same figures.
   */
  tiles: readonly Tile[];
  period: Period;
  /** Of the curves. */
  color?: string;
};

/** Figures of a period that belong together, and how they have come about. */
export const DataCard = observer(function DataCard({ title, right, children, tiles, period, color }: Props) {
  // All time is the exception twice: its figures come without a change, and the button for the
  // trend is left out.
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        {right}
      </View>
      {children}
      <FigureTiles tiles={tiles} stats={earnings.in[period].data?.stats} compared={period !== Period.all} />
      {period !== Period.all && (
        <UIButton
          style={styles.trend}
          onPress={() => PageOverlay.show(<TrendSheet tiles={tiles} period={period} color={color} />)}
        >
          <Text style={styles.trendText}>{I18n.t('income.trend')}</Text>
          <Image source={require('@/res/income/down_g.png')} />
        </UIButton>
      )}
    </View>
  );
});

/**
 * The heading is at least 28 points high, so that cards with and without something beside a
 * one-line title line up. The trend button's margin takes back its padding above and below.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, padding: 16 },
  heading: { ...Styles.between, gap: 8, minHeight: 28 },
  title: { ...Styles.size_16, flexShrink: 1, fontWeight: '600' },
  trend: { ...Styles.row, alignSelf: 'center', gap: 4, marginVertical: -14, padding: 14 },
  trendText: { ...Styles.size_12, color: Colors.gray_808080 },
});

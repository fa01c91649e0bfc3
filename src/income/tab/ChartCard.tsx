/*
 * Draws the card around the income curve: the choice of a period, a large figure with its change,
 * the curve and the two parts of the figure. It keeps no state: a chosen period goes out through
 * `onPeriod`, and the parent changes the prop and loads. The numbers are read from the shared
 * `earnings` while rendering, so that `observer` can draw the card again when they change.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { earnings } from '../earnings';
import { FigureTiles } from '../FigureTiles';
import { FigureView } from '../FigureView';
import { changeText, figureText } from '../figures';
import { HistoryChart } from '../HistoryChart';
import type { History } from '../history';
import { PeriodBar } from '../PeriodBar';
import { getDateItemList, Period } from '../periods';
import type { ChartKind } from './chartKinds';

type Props = {
  kind: ChartKind;
  /**
   * Can't be `Period.all`: the bar doesn't offer it, and the check in `onChoose` narrows the type
   * to what `onPeriod` accepts.
   */
  period: History['period'];
  onPeriod: (period: History['period']) => void;
  onTryAgain: () => void;
  onSeeAll: () => void;
};

/** One figure of a period: how much, since when, and who brought it. */
export const ChartCard = observer(function ChartCard({ kind, period, onPeriod, onTryAgain, onSeeAll }: Props) {
  // Figures and curve are separate parts of `earnings`. If either is missing the retry appears,
  // and the rest of the card stays in place.
  const figures = earnings.in[period];
  const history = earnings.history[period];
  const { figure, title, text } = kind.total;
  // Undefined without data, and then `value` and `change` are undefined too, so that an unknown
  // sum isn't given as a number.
  const stats = figures.data?.stats;
  return (
    <View style={styles.card}>
      <PeriodBar
        period={period}
        periods={getDateItemList().filter(({ key }) => key !== Period.all)}
        onChoose={(chosen) => chosen !== Period.all && onPeriod(chosen)}
      />
      {(figures.missing || history.missing) && <TryAgain onPress={onTryAgain} />}
      <FigureView
        large
        color={kind.color}
        title={I18n.t(title)}
        explanation={I18n.t(text)}
        value={stats && figureText(stats, figure)}
        change={stats && changeText(stats, figure)}
      />
      <View>
        <HistoryChart figure={figure} period={period} color={kind.color} style={styles.chart} />
        <Text style={styles.note}>{I18n.t('income.lateDataCustom')}</Text>
      </View>
      <FigureTiles tiles={kind.parts} stats={stats} compared />
      <MainButton outlined title={I18n.t('income.seeAllKomisiData')} onPress={onSeeAll} />
    </View>
  );
});

/**
 * The chart's margin of -8 reaches into the card's padding of 16 and leaves 8 on each side.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: Colors.white },
  chart: { height: 180, marginHorizontal: -8 },
  note: { ...Styles.size_10, marginTop: 4, textAlign: 'center', color: Colors.gray_999 },
});

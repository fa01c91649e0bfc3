/*
 * Draws one figure of a period's history as a chart, from what the shared `earnings` hold.
 */
import { observer } from 'mobx-react';
import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ChartSeries, ChartView } from '@/ui/charts/ChartView';
import { earnings } from './earnings';
import { type Figure, isCount } from './figures';
import { chartOf, type History } from './history';

type Props = { figure: Figure; period: History['period']; color: string; style?: StyleProp<ViewStyle> };

/** What each hour or day of a period has brought. */
export const HistoryChart = observer(function HistoryChart({ figure, period, color, style }: Props) {
  const history = earnings.history[period].data;
  // Worked out again only for another history or figure, so that other renders hand the chart the
  // same series.
  const series = useMemo(() => (history ? chartOf(history, figure) : UNKNOWN), [history, figure]);
  return <ChartView option={series} notMoneyNum={isCount(figure)} color={color} style={style} />;
});

/**
 * Kept outside the component, so that it stays the same object on each render without data.
 */
const UNKNOWN: ChartSeries = { XData: [], YData: [], splitNumber: 0 };

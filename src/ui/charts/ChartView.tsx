import { Component } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type MoneyAmount, moneyText, priceBase, sumOf } from '@/app/tools/money';
import { ChartAxes } from './ChartAxes';
import { ChartCurve } from './ChartCurve';
import { ChartTip } from './ChartTip';
import { type ChartLayout, layOutChart } from './chartLayout';

type ChartSeries = {
  XData: readonly string[];
  /** One for each label, or fewer: then the curve ends early. */
  YData: readonly MoneyAmount[];
  /** How many labels are left out between two that are shown. */
  splitNumber: number;
};

type Props = {
  option: ChartSeries;
  /** The values are counts, not amounts. */
  notMoneyNum?: boolean;
  /** Only the curve, which lets touches through. */
  bare?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

type State = { width: number; height: number; touched?: number };

/** Values over time as a curve. A touch tells the nearest one. */
export class ChartView extends Component<Props, State> {
  state: State = { width: 0, height: 0 };

  componentDidUpdate(before: Props) {
    if (before.option !== this.props.option) this.setState({ touched: undefined });
  }

  render() {
    const { option, bare, color = '#65D2E9', style } = this.props;
    const { width } = this.state;
    const layout = this._layOut();
    return (
      <View
        style={[styles.box, bare && styles.untouchable, style]}
        onLayout={({ nativeEvent }) => this.setState(nativeEvent.layout)}
        onStartShouldSetResponder={() => true}
        onResponderGrant={(event) => this._touch(event, layout)}
        onResponderMove={(event) => this._touch(event, layout)}
      >
        {width > 0 && (
          <>
            <ChartCurve layout={layout} color={color} hideLines={bare} />
            {!bare && <ChartAxes layout={layout} labels={option.XData} splitNumber={option.splitNumber} />}
            {this._renderTip(layout, color)}
          </>
        )}
      </View>
    );
  }

  _renderTip({ points, width }: ChartLayout, color: string) {
    const { option, notMoneyNum } = this.props;
    const index = this.state.touched ?? -1;
    const point = points[index];
    if (!point) return null;
    const value = option.YData[index] ?? 0;
    const text = notMoneyNum ? String(value) : moneyText(value);
    return <ChartTip point={point} width={width} label={option.XData[index] ?? ''} value={text} color={color} />;
  }

  _layOut() {
    const { option, notMoneyNum, bare } = this.props;
    const values = option.YData.map((value) => sumOf(value) / (notMoneyNum ? 1 : priceBase()));
    return layOutChart(values, option.XData.length, this.state, bare ? NO_MARGINS : MARGINS);
  }

  _touch({ nativeEvent }: GestureResponderEvent, { points }: ChartLayout) {
    const distances = points.map(({ x }) => Math.abs(x - nativeEvent.locationX));
    this.setState({ touched: distances.indexOf(Math.min(...distances)) });
  }
}

const MARGINS = { left: 46, right: 20, top: 12, bottom: 24 };
const NO_MARGINS = { left: 0, right: 0, top: 2, bottom: 2 };

const styles = StyleSheet.create({
  box: { height: 200, pointerEvents: 'box-only' },
  untouchable: { pointerEvents: 'none' },
});

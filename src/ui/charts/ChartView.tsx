import { Component } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type MoneyAmount, moneyText, priceBase, sumOf } from '@/app/tools/money';
import { ChartAxes } from './ChartAxes';
import { ChartCurve } from './ChartCurve';
import { ChartTip } from './ChartTip';
import { type ChartLayout, layOutChart } from './chartLayout';

export type ChartSeries = {
  XData: readonly string[];
  /** One for each label, or fewer: then the curve ends early. */
  YData: readonly MoneyAmount[];
  /** How many labels are left out between two that are shown. */
  splitNumber: number;
};

type Props = {
  /** Without labels nothing is known yet: an outline keeps the place. */
  option: ChartSeries;
  /** The values are counts, not amounts. */
  notMoneyNum?: boolean;
  /** Only the curve, which lets touches through. */
  bare?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

type State = { width: number; height: number; touched?: number };

/** Values over time as a curve. A touch tells the nearest one, and so does a finger that moves sideways. */
export class ChartView extends Component<Props, State> {
  state: State = { width: 0, height: 0 };
  /** Where the finger came down, and where the chart begins on the screen. */
  private start = { x: 0, y: 0, left: 0 };

  componentDidUpdate(before: Props) {
    if (before.option !== this.props.option) this.setState({ touched: undefined });
  }

  render() {
    const { option, bare, color = '#65D2E9', style } = this.props;
    const isKnown = option.XData.length > 0;
    const layout = this._layOut(isKnown);
    const touches = (bare || !isKnown) && styles.untouchable;
    return (
      <View
        style={[styles.frame, touches, style]}
        onMoveShouldSetResponder={this._movesSideways}
        onResponderGrant={() => true} // on phones, nothing scrolls from now on until the finger leaves
        onResponderMove={(event) => this._read(event, layout)}
      >
        <View
          style={[styles.chart, touches]}
          onLayout={({ nativeEvent }) => this.setState(nativeEvent.layout)}
          onStartShouldSetResponder={() => true}
          onResponderGrant={(event) => this._touch(event, layout)}
        >
          {this.state.width > 0 && (
            <>
              <ChartCurve layout={layout} color={isKnown ? color : OUTLINE_COLOR} hideLines={bare} />
              {isKnown && !bare && <ChartAxes layout={layout} labels={option.XData} splitNumber={option.splitNumber} />}
              {isKnown && this._renderTip(layout, color)}
            </>
          )}
        </View>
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

  _layOut(isKnown: boolean) {
    const { option, notMoneyNum, bare } = this.props;
    const margins = bare ? NO_MARGINS : MARGINS;
    if (!isKnown) return layOutChart(OUTLINE, OUTLINE.length, this.state, margins);
    const values = option.YData.map((value) => sumOf(value) / (notMoneyNum ? 1 : priceBase()));
    return layOutChart(values, option.XData.length, this.state, margins);
  }

  _touch(event: GestureResponderEvent, layout: ChartLayout) {
    const { pageX, pageY, locationX } = event.nativeEvent;
    this.start = { x: pageX, y: pageY, left: pageX - locationX };
    this._read(event, layout);
  }

  /** A finger that moves up or down scrolls the page. */
  _movesSideways = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const sideways = Math.abs(pageX - this.start.x);
    return sideways > 4 && sideways > Math.abs(pageY - this.start.y);
  };

  _read({ nativeEvent }: GestureResponderEvent, { points }: ChartLayout) {
    const distances = points.map(({ x }) => Math.abs(x - nativeEvent.pageX + this.start.left));
    this.setState({ touched: distances.indexOf(Math.min(...distances)) });
  }
}

const OUTLINE = [2, 4, 3, 6, 5, 7];
const OUTLINE_COLOR = 'rgba(160, 160, 160, 0.3)';

const MARGINS = { left: 46, right: 20, top: 12, bottom: 24 };
const NO_MARGINS = { left: 0, right: 0, top: 2, bottom: 2 };

// The browser scrolls the page up and down, and leaves sideways moves to the chart.
const scrollsUpAndDown = { touchAction: 'pan-y' } as object;

const styles = StyleSheet.create({
  frame: { height: 200 },
  chart: { ...scrollsUpAndDown, flex: 1, pointerEvents: 'box-only' },
  untouchable: { pointerEvents: 'none' },
});

import { Component, type ReactNode } from 'react';
import {
  Animated,
  Dimensions,
  PanResponder,
  type PanResponderGestureState,
  type ScaledSize,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

/** From the lower right of the screen. */
export type Place = { x: number; y: number };

type Props = {
  label: string;
  /** Where it begins. */
  start: Place;
  /** Where it comes to rest after a drag. */
  rest: (dropped: Place, screen: ScaledSize) => Place;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** How far a finger may stray and still press, in points. */
const STEADY = 1.5;

/** A button that lies over a page, and can be dragged out of the way. */
export class FloatingEntry extends Component<Props> {
  private place = this.props.start;
  /** Where the drag began. */
  private start = this.place;
  private shown = new Animated.ValueXY(this.place);
  /** A second finger leaves the button where it is. */
  private stopped = false;

  private gesture = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      this.start = this.place;
      this.stopped = false;
    },
    onPanResponderMove: (_, touch) => this._move(touch),
    onPanResponderRelease: (_, touch) => this._release(touch),
    onPanResponderTerminate: (_, touch) => this._release(touch),
  });

  render() {
    const { label, style, children } = this.props;
    const [right, bottom] = [this.shown.x, this.shown.y];
    return (
      <Animated.View
        accessibilityRole="button"
        accessibilityLabel={label}
        style={[styles.entry, style, { right, bottom }]}
        {...this.gesture.panHandlers}
      >
        {children}
      </Animated.View>
    );
  }

  _move({ dx, dy, numberActiveTouches }: PanResponderGestureState) {
    this.stopped ||= numberActiveTouches > 1;
    if (this.stopped || Math.hypot(dx, dy) <= STEADY) return;
    this.place = { x: this.start.x - dx, y: this.start.y - dy };
    this.shown.setValue(this.place);
  }

  _release({ dx, dy }: PanResponderGestureState) {
    const { rest, onPress } = this.props;
    if (this.stopped) return;
    if (Math.hypot(dx, dy) <= STEADY) return onPress();
    this.place = rest(this.place, Dimensions.get('window'));
    Animated.timing(this.shown, { toValue: this.place, duration: 150, useNativeDriver: false }).start();
  }
}

const styles = StyleSheet.create({
  entry: { position: 'absolute' },
});

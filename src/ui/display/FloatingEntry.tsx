import { Component, type ReactNode } from 'react';
import {
  Animated,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { Size } from '@/platform/Size';
import { type Place, restingPlace } from './restingPlace';

type Props = {
  label: string;
  /** Where it begins. */
  start?: Place;
  /** For pages to come. It can't be dragged. */
  fixed?: boolean;
  /** Where it comes to rest after a drag: at the nearer edge, unless this says otherwise. */
  rest?: (dropped: Place, frame: Size, width: number) => Place;
  /** For pages to come. Hears at which edge that is. */
  onRest?: (edge: 'left' | 'right') => void;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** A button of its own: within the entry, a phone that reads aloud wouldn't find it. */
  beside?: ReactNode;
};

/** How far a finger may stray and still press, in points. */
const STEADY = 1.5;

/**
 * A button that lies over a page, and can be dragged out of the way. It stays within the view that holds it: on a main
 * page that ends above the tabs.
 */
export class FloatingEntry extends Component<Props> {
  private place = this.props.start ?? { x: 0, y: 300 };
  /** Where the drag began. */
  private start = this.place;
  private shown = new Animated.ValueXY(this.place);
  private frame: Size = { width: 0, height: 0 };
  private width = 0;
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
    const { label, style, children, beside } = this.props;
    const [right, bottom] = [this.shown.x, this.shown.y];
    return (
      <View
        style={styles.frame}
        onLayout={({ nativeEvent }) => {
          this.frame = nativeEvent.layout;
        }}
      >
        <Animated.View
          style={[styles.entry, { right, bottom }]}
          onLayout={({ nativeEvent }) => {
            this.width = nativeEvent.layout.width;
          }}
          {...this.gesture.panHandlers}
        >
          <View accessible accessibilityRole="button" accessibilityLabel={label} style={style}>
            {children}
          </View>
          {beside}
        </Animated.View>
      </View>
    );
  }

  _move({ dx, dy, numberActiveTouches }: PanResponderGestureState) {
    this.stopped ||= numberActiveTouches > 1;
    if (this.props.fixed || this.stopped || Math.hypot(dx, dy) <= STEADY) return;
    this.place = { x: this.start.x - dx, y: this.start.y - dy };
    this.shown.setValue(this.place);
  }

  _release({ dx, dy }: PanResponderGestureState) {
    const { fixed, rest = restingPlace, onRest, onPress } = this.props;
    if (this.stopped) return;
    if (fixed || Math.hypot(dx, dy) <= STEADY) return onPress();
    this.place = rest(this.place, this.frame, this.width);
    onRest?.(this.place.x > 0 ? 'left' : 'right');
    Animated.timing(this.shown, { toValue: this.place, duration: 150, useNativeDriver: false }).start();
  }
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  entry: { position: 'absolute' },
});

import { Component } from 'react';
import { Animated, Dimensions, PanResponder, type PanResponderGestureState, StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ENTRY_WIDTH, restingPlace } from './restingPlace';

/** How far a finger may stray and still press, in points. */
const STEADY = 1.5;

/** The way to the debug page, above everything else. It can be dragged out of the way. */
export class DebugEntry extends Component {
  /** From the lower right of the screen: before the drag, and now. */
  private start = { x: 0, y: 300 };
  private place = this.start;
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
    const [right, bottom] = [this.shown.x, this.shown.y];
    return (
      <Animated.View
        accessibilityRole="button"
        style={[styles.button, { right, bottom }]}
        {...this.gesture.panHandlers}
      >
        <Text style={styles.text}>调试页</Text>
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
    if (this.stopped) return;
    if (Math.hypot(dx, dy) <= STEADY) return NavigationService.navigate('DebugPage');
    this.place = restingPlace(this.place, Dimensions.get('window'));
    Animated.timing(this.shown, { toValue: this.place, duration: 150, useNativeDriver: false }).start();
  }
}

const styles = StyleSheet.create({
  button: {
    ...Styles.center,
    position: 'absolute',
    width: ENTRY_WIDTH,
    height: 35,
    borderRadius: 10,
    backgroundColor: '#e60012',
  },
  text: { color: Colors.white },
});

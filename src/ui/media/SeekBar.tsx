/*
 * Draws a position as two strips that share the bar's width, and turns touches, drags and a screen
 * reader's steps into times. All of these end in `_seekTo`, which keeps the time within the video.
 * The bar doesn't move by itself: its owner must pass the new `seconds` back.
 */
import { Component } from 'react';
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { clockText } from './clockText';

type Props = {
  seconds: number;
  /** 0 while it isn't known. */
  duration: number;
  /**
   * Called at the touch and again for each move of a drag, not just at its end.
   */
  onSeek: (seconds: number) => void;
  color?: string;
  height?: number;
  showKnob?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** How much of a video has played. A touch or a drag goes to another place in it. */
export class SeekBar extends Component<Props> {
  /**
   * 0 until the first layout; `_seek` does nothing before that, as it would divide by it.
   */
  private width = 0;
  /** Where the bar begins on the screen. */
  private left = 0;

  render() {
    const { seconds, duration, color = Colors.red_FA0C43, height = 4, showKnob, style } = this.props;
    // 30 of 120 seconds give 0.25, and the rest of the bar 0.75. An unknown duration draws an
    // empty bar, and the limit of 1 keeps the rest from becoming negative.
    const share = duration ? Math.min(seconds / duration, 1) : 0;
    return (
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={I18n.t('spoken.position')}
        aria-valuemin={0}
        aria-valuemax={Math.round(duration)}
        aria-valuenow={Math.round(seconds)}
        aria-valuetext={clockText(seconds)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={this._step}
        style={[styles.bar, style]}
        onLayout={({ nativeEvent }) => {
          this.width = nativeEvent.layout.width;
        }}
        onStartShouldSetResponderCapture={() => true}
        onResponderGrant={this._begin}
        onResponderMove={this._seek}
      >
        <View style={{ flex: share, height, backgroundColor: color }} />
        {showKnob && <View style={styles.knob} />}
        <View style={[styles.rest, { flex: 1 - share, height }]} />
      </View>
    );
  }

  /** For a voice's swipes up and down: a tenth further, or back. */
  _step = ({ nativeEvent }: AccessibilityActionEvent) => {
    const { seconds, duration } = this.props;
    // At 50 of 200 seconds this goes to 70 or 30.
    this._seekTo(seconds + (nativeEvent.actionName === 'increment' ? 0.1 : -0.1) * duration);
  };

  _begin = (event: GestureResponderEvent) => {
    const { pageX, locationX } = event.nativeEvent;
    // Touched at 80 on the screen and 50 within the bar, the bar begins at 30. Later moves are
    // measured from there, so this must be set before `_seek` runs.
    this.left = pageX - locationX;
    this._seek(event);
  };

  _seek = ({ nativeEvent }: GestureResponderEvent) => {
    // For a bar 200 wide that begins at 30, a finger at 130 is half way: 30 of 60 seconds.
    if (this.width) this._seekTo(((nativeEvent.pageX - this.left) / this.width) * this.props.duration);
  };

  _seekTo(seconds: number) {
    const { duration, onSeek } = this.props;
    // A finger may leave the bar during a drag, so the time is held between 0 and the duration.
    // While that is unknown, nobody is told.
    if (duration) onSeek(Math.min(Math.max(seconds, 0), duration));
  }
}

/**
 * `box-only` makes the bar itself the target of each touch, never a strip inside it, so
 * `locationX` counts from the bar's own edge. The padding gives a thin bar more height to touch:
 * 24 for a strip of 4.
 */
const styles = StyleSheet.create({
  bar: { ...Styles.row, marginHorizontal: 10, paddingVertical: 10, pointerEvents: 'box-only' },
  knob: { width: 9, height: 9, borderRadius: 9, backgroundColor: Colors.white },
  rest: { backgroundColor: 'rgba(255, 255, 255, 0.3)' },
});

/*
 * Draws two circles on the same path, a full track and over it an arc whose dash length follows
 * the progress. The whole drawing is rotated to set where the arc begins, while the children stay
 * upright because they lie outside it.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, LinearGradient, Stop, Svg } from 'react-native-svg';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';

type Props = {
  /** From 0 to 1. */
  progress: number;
  size?: number;
  strokeWidth?: number;
  /** Two colours run into each other. */
  color?: string | readonly [string, string];
  trackColor?: string;
  /** It begins at its top, rather than at its leftmost point. */
  fromTop?: boolean;
  /** What stands in the middle of the ring. */
  children?: ReactNode;
};

/** A ring that fills clockwise. */
export function CircleProgress(props: Props) {
  const { progress, size = 40, strokeWidth = 2, color = Colors.red_FA0C43, trackColor, fromTop, children } = props;
  // Each ring needs its own id, since in a browser ids are shared by the whole document.
  const gradient = useId();
  // A stroke lies half on either side of its path, so size 40 and stroke 2 give radius 19 and an
  // outer edge at 20.
  const ring = { cx: size / 2, cy: size / 2, r: (size - strokeWidth) / 2, strokeWidth, fill: 'none' };
  // At progress 0.25 the dash is about 29.8 of 119.4. The gap is a full round, so no second dash
  // appears.
  const length = 2 * Math.PI * ring.r;
  const isPlain = typeof color === 'string';
  return (
    <View style={[Styles.center, { width: size, height: size }]}>
      <Svg width={size} height={size} style={[styles.ring, fromTop && styles.fromTop]}>
        {!isPlain && (
          <LinearGradient id={gradient} x1="0" y1="1" x2="1" y2="0">
            <Stop offset="0" stopColor={color[0]} />
            <Stop offset="1" stopColor={color[1]} />
          </LinearGradient>
        )}
        <Circle {...ring} stroke={trackColor ?? 'rgba(200, 200, 200, 0.3)'} />
        {progress > 0 && (
          <Circle
            {...ring}
            stroke={isPlain ? color : `url(#${gradient})`}
            strokeDasharray={[length * Math.min(progress, 1), length]}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

/**
 * A circle's stroke starts at its rightmost point; half a turn brings that to the left, and a
 * quarter turn back to the top.
 */
const styles = StyleSheet.create({
  ring: { position: 'absolute', transform: [{ rotate: '180deg' }] },
  fromTop: { transform: [{ rotate: '-90deg' }] },
});

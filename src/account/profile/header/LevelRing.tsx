/*
 * Draws two circles on the same path: a full track, and over it an arc as long as the progress.
 */
import { StyleSheet } from 'react-native';
import { Circle, LinearGradient, Stop, Svg } from 'react-native-svg';

type Props = {
  /** From 0 to 1. */
  progress: number;
  size: number;
  trackColor: string;
};

const WIDTH = 2;

/** A ring that fills clockwise from its top, in the colours of the levels. */
export function LevelRing({ progress, size, trackColor }: Props) {
  // A stroke is centred on its path, so the radius is half a stroke smaller than the box: for a
  // size of 84 it is 41.
  const ring = { cx: size / 2, cy: size / 2, r: (size - WIDTH) / 2, strokeWidth: WIDTH, fill: 'none' };
  // The arc is one dash of this length times the progress, followed by a gap of a full turn that
  // hides the rest.
  const length = 2 * Math.PI * ring.r;
  return (
    <Svg width={size} height={size} style={[styles.ring]}>
      <LinearGradient id="level" x1="0" y1="1" x2="1" y2="0">
        <Stop offset="0" stopColor="#C6DDF7" />
        <Stop offset="1" stopColor="#F7A8BE" />
      </LinearGradient>
      <Circle {...ring} stroke={trackColor} />
      {progress > 0 && <Circle {...ring} stroke="url(#level)" strokeDasharray={[length * progress, length]} />}
    </Svg>
  );
}

/**
 * A circle's stroke starts at the right, so a quarter turn back moves the start to the top. The
 * gradient turns with it.
 */
const styles = StyleSheet.create({
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});

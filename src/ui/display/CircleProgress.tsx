import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';

type Props = {
  /** From 0 to 1. */
  progress: number;
  size?: number;
  strokeWidth?: number;
  color?: string;
  trackColor?: string;
  /** What stands in the middle of the ring. */
  children?: ReactNode;
};

/** A ring that fills clockwise, from its leftmost point. */
export function CircleProgress(props: Props) {
  const { progress, size = 40, strokeWidth = 2, color = Colors.red_FA0C43, trackColor, children } = props;
  const ring = { cx: size / 2, cy: size / 2, r: (size - strokeWidth) / 2, strokeWidth, fill: 'none' };
  const length = 2 * Math.PI * ring.r;
  return (
    <View style={[Styles.center, { width: size, height: size }]}>
      <Svg width={size} height={size} style={[styles.ring]}>
        <Circle {...ring} stroke={trackColor ?? 'rgba(200, 200, 200, 0.3)'} />
        {progress > 0 && <Circle {...ring} stroke={color} strokeDasharray={[length * Math.min(progress, 1), length]} />}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { position: 'absolute', transform: [{ rotate: '180deg' }] },
});

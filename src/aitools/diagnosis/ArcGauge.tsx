import { arc } from 'd3-shape';
import { Fragment, type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Styles } from '@/ui/Styles';

/** A part of the ring: from one share of the whole to another. Two colours run into each other, towards the upper right. */
type Arc = { from: number; to: number; color: string; endColor?: string };

type Props = {
  size: number;
  strokeWidth: number;
  /** How many degrees are left open at the foot. The ends beside them are round. */
  opening?: number;
  trackColor: string;
  arcs?: Arc[];
  /** What stands in the middle. */
  children?: ReactNode;
};

/** Shares of a whole on a ring that begins at its foot and goes clockwise. */
export function ArcGauge({ size, strokeWidth, opening = 0, trackColor, arcs = [], children }: Props) {
  const id = useId();
  const radius = size / 2;
  const end = Math.PI * (1 - opening / 360); // angles are measured from the top
  const angleOf = (share: number) => end * (2 * Math.min(1, Math.max(0, share)) - 1);
  const draw = arc<{ from: number; to: number }>()
    .innerRadius(radius - strokeWidth)
    .outerRadius(radius)
    .cornerRadius(opening && strokeWidth / 2)
    .startAngle(({ from }) => angleOf(from))
    .endAngle(({ to }) => angleOf(to));
  return (
    <View style={[Styles.center, { width: size, height: size }]}>
      <Svg style={[StyleSheet.absoluteFill]} viewBox={`${-radius} ${-radius} ${size} ${size}`}>
        <Path d={draw({ from: 0, to: 1 }) ?? ''} fill={trackColor} />
        {arcs.map(({ from, to, color, endColor = color }) => (
          <Fragment key={color}>
            <LinearGradient
              id={id + color}
              gradientUnits="userSpaceOnUse"
              x1={-radius}
              y1={radius}
              x2={radius}
              y2={-radius}
            >
              <Stop offset="0" stopColor={color} />
              <Stop offset="1" stopColor={endColor} />
            </LinearGradient>
            {to > from && <Path d={draw({ from, to }) ?? ''} fill={`url(#${id}${color})`} />}
          </Fragment>
        ))}
      </Svg>
      {children}
    </View>
  );
}

import { useId } from 'react';
import { Defs, Line, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { type ChartLayout, smoothPath } from './chartLayout';

type Props = { layout: ChartLayout; color: string; hideLines?: boolean };

/** The drawn part of a chart: the horizontal lines, and the curve over its fading area. */
export function ChartCurve({ layout: { width, left, points, lines }, color, hideLines }: Props) {
  const fading = useId();
  const curve = smoothPath(points);
  const [first, last, ground] = [points[0], points.at(-1), lines.find(({ value }) => value === 0)];
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id={fading} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={0.6} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {!hideLines &&
        lines.map(({ y }) => <Line key={y} x1={left} x2={width} y1={y} y2={y} stroke="rgba(54, 54, 54, 0.1)" />)}
      {first && last && ground && (
        <Path d={`${curve}L${last.x},${ground.y}L${first.x},${ground.y}Z`} fill={`url(#${fading})`} />
      )}
      <Path d={curve} stroke={color} strokeWidth={2} strokeLinecap="round" fill="none" />
    </Svg>
  );
}

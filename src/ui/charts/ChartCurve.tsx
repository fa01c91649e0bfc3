/*
 * Turns the points of a layout into SVG paths. Area and curve use the same interpolation, so the
 * fading ground ends exactly under the stroke. Without points only the lines are drawn.
 */
import { area, curveMonotoneX, line } from 'd3-shape';
import { useContext, useId } from 'react';
import { Circle, Line, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Look } from '@/ui/Look';
import type { ChartLayout, Point } from './chartLayout';

type Props = { layout: ChartLayout; color: string; hideLines?: boolean };

/**
 * The monotone curve passes through each point without swinging beyond its neighbours, so it shows
 * no peaks that the values lack.
 */
const curve = line<Point>(
  ({ x }) => x,
  ({ y }) => y,
).curve(curveMonotoneX);

/** The drawn part of a chart: the horizontal lines, and the curve over its fading area. A single value is a dot. */
export function ChartCurve({ layout: { width, left, points, lines }, color, hideLines }: Props) {
  const { line: lineColor } = useContext(Look);
  // Several charts may be on one page; an id of its own keeps each fill on its own gradient.
  const fading = useId();
  // The area is closed along the line of value 0, not the chart's foot, so negative values fill up
  // towards it.
  const ground = lines.find(({ value }) => value === 0)?.y ?? 0;
  const below = area<Point>(
    ({ x }) => x,
    ground,
    ({ y }) => y,
  ).curve(curveMonotoneX);
  const [first] = points;
  return (
    <Svg width="100%" height="100%">
      <LinearGradient id={fading} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={color} stopOpacity={0.6} />
        <Stop offset="1" stopColor={color} stopOpacity={0} />
      </LinearGradient>
      {!hideLines && lines.map(({ y }) => <Line key={y} x1={left} x2={width} y1={y} y2={y} stroke={lineColor} />)}
      {points.length > 1 && (
        <>
          <Path d={below(points) ?? ''} fill={`url(#${fading})`} />
          <Path d={curve(points) ?? ''} stroke={color} strokeWidth={2} strokeLinecap="round" fill="none" />
        </>
      )}
      {points.length === 1 && first && <Circle cx={first.x} cy={first.y} r={3} fill={color} />}
    </Svg>
  );
}

import type { Size } from '@/platform/Size';

export type Point = { x: number; y: number };

/** Where everything in a chart stands. */
export type ChartLayout = {
  width: number;
  /** Where the lines begin. */
  left: number;
  /** One for each value. */
  points: Point[];
  /** The place of each label, from the left. */
  columns: number[];
  /** The horizontal lines, from the lowest up. */
  lines: { value: number; y: number }[];
};

type Margins = { left: number; right: number; top: number; bottom: number };

export function layOutChart(values: number[], labelCount: number, { width, height }: Size, margins: Margins) {
  const figures = axisFigures(values);
  const [lowest = 0, highest = 1] = [figures[0], figures.at(-1)];
  const bottom = height - margins.bottom;
  const heightOf = (value: number) => bottom - ((value - lowest) / (highest - lowest)) * (bottom - margins.top);
  const spacing = (width - margins.left - margins.right) / Math.max(labelCount - 1, 1);
  const columns = Array.from({ length: labelCount }, (_, index) => margins.left + index * spacing);
  return {
    width,
    left: margins.left,
    columns,
    points: values.slice(0, labelCount).map((value, index) => ({ x: columns[index] ?? 0, y: heightOf(value) })),
    lines: figures.map((value) => ({ value, y: heightOf(value) })),
  } satisfies ChartLayout;
}

/** Round figures for the vertical axis, from 0 or the least value to the greatest, in about four steps. */
export function axisFigures(values: readonly number[]) {
  const least = Math.min(0, ...values);
  const greatest = Math.max(0, ...values);
  const wanted = Math.max(1, (greatest - least) / 4);
  const size = 10 ** Math.floor(Math.log10(wanted));
  const step = size * ([1, 2, 5].find((factor) => factor * size >= wanted) ?? 10);
  const first = Math.floor(least / step);
  const last = Math.max(Math.ceil(greatest / step), first + 1);
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
}

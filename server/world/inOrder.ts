/** Sorted as the application asks for it: the highest value comes first, unless the direction is 1. */
export function inOrder<Row>(rows: Row[], value: ((row: Row) => number) | undefined, direction: unknown) {
  if (!value) return rows;
  const sign = Number(direction) === 1 ? 1 : -1;
  return rows.toSorted((a, b) => sign * (value(a) - value(b)));
}

/*
 * Checks the rounding of the axis and the placing of points within the margins.
 */
import { axisFigures, layOutChart } from './chartLayout';

test.each([
  [
    [0, 1250, 300],
    [0, 500, 1000, 1500],
  ],
  [[], [0, 1]],
  [
    [0, 3],
    [0, 1, 2, 3],
  ],
  [
    [-500, 900],
    [-500, 0, 500, 1000],
  ],
  [[98_000_000], [0, 50_000_000, 100_000_000]],
])('the axis for %j', (values, figures) => expect(axisFigures(values)).toEqual(figures));

test('a day that is not over has labels without values', () => {
  const margins = { left: 10, right: 10, top: 0, bottom: 0 };
  // Three labels share 100 points, so they stand 50 apart. The axis runs from 0 to 4, which puts
  // the values at its ends.
  const { columns, points } = layOutChart([0, 4], 3, { width: 120, height: 100 }, margins);
  expect(columns).toEqual([10, 60, 110]);
  expect(points).toEqual([
    { x: 10, y: 100 },
    { x: 60, y: 0 },
  ]);
});

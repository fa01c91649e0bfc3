/*
 * Tries the limits on a sheet 500 high: 100 is far enough, and 80 + 0.05 × 1400 just reaches 150.
 */
import { isDraggedShut } from './isDraggedShut';

test.each([
  ['a fifth of its height', 100, 0, true],
  ['less', 99, 0, false],
  ['less, but fast enough to go on', 80, 1400, true],
  ['hardly at all, but in a flash', 6, 3001, true],
  ['far, but back again', 90, -1000, false],
])('a sheet that is dragged %s', (_, distance, speed, closes) =>
  expect(isDraggedShut(distance, speed, 500)).toBe(closes),
);

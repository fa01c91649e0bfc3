import { HEAD, shrink } from './shrink';

test.each([
  ['upright', 9 / 16, 640],
  ['higher than the page', 1 / 3, 700],
  ['square', 1, 360],
  ['a low one, which is never enlarged', 10 / 3, 108],
  ['of an unknown shape, which passes as upright', undefined, 640],
])('a video fits into the head: %s', (_, ratio, shownHeight) => {
  const { scale, translateY } = shrink({ width: 360, height: 700 }, ratio);
  expect(shownHeight * scale).toBeCloseTo(Math.min(HEAD, shownHeight));
  expect(700 / 2 + translateY).toBe(700 - HEAD / 2); // its middle is that of the last points of its place
});

import { HEAD, shapeOf, shrink } from './shrink';

const post = { id: 1, userId: 1, resourceType: 0 };

test.each([
  ['the size of the video', { videoCoverWidth: 1080, videoCoverHeight: 1920, coverWidth: 500, coverHeight: 500 }, 1.78],
  ['numbers as texts', { videoCoverWidth: '1280', videoCoverHeight: '720' }, 0.56],
  ['the cover, where half of the size is missing', { videoCoverWidth: 1080, coverWidth: 500, coverHeight: 500 }, 1],
  [
    'nothing, where there is none',
    { videoCoverWidth: 0, videoCoverHeight: 0, coverWidth: 540, coverHeight: 0 },
    undefined,
  ],
])('takes the shape of a video from %s', (_, sizes, shape) => {
  const found = shapeOf({ ...post, ...sizes });
  if (shape) expect(found).toBeCloseTo(shape, 2);
  else expect(found).toBeUndefined();
});

test.each([
  ['upright', 16 / 9, 640],
  ['higher than the page', 3, 700],
  ['square', 1, 360],
  ['a low one, which is never enlarged', 0.3, 108],
  ['of an unknown shape, which passes as upright', undefined, 640],
])('a video fits into the head: %s', (_, shape, shownHeight) => {
  const { scale, translateY } = shrink({ width: 360, height: 700 }, shape);
  expect(shownHeight * scale).toBeCloseTo(Math.min(HEAD, shownHeight));
  expect(700 / 2 + translateY).toBe(700 - HEAD / 2); // its middle is that of the last points of its place
});

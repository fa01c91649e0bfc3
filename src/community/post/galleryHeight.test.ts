/*
 * Checks the three limits on a screen whose half is 422 high.
 */
import { galleryHeight } from './galleryHeight';

test.each([
  [1080 / 1920, 422],
  [1, 390],
  [1080 / 300, 150],
  [undefined, 150],
])('pictures with an aspect ratio of %s are %i high', (ratio, height) => {
  expect(galleryHeight({ width: 390, height: 844 }, ratio)).toBe(height);
});

import { galleryHeight } from './galleryHeight';

test.each([
  [{ width: 1080, height: 1920 }, 422],
  [{ width: 1080, height: 1080 }, 390],
  [{ width: 1080, height: 300 }, 150],
  [{ width: 0, height: 0 }, 150],
  [undefined, 150],
])('pictures like %j are %i high', (first, height) => {
  expect(galleryHeight({ width: 390, height: 844 }, first)).toBe(height);
});

/*
 * Checks that dots count only in the last part of the path, not in the host, a folder, the query
 * or the fragment.
 */
import { extensionIn } from './extensionIn';

test.each([
  ['https://cdn.example.com/a/movie.mp4', '.mp4'],
  ['https://cdn.example.com/movie.mp4?sign=1.2', '.mp4'],
  ['https://cdn.example.com/v1.2/photo#top.png', ''],
  ['https://cdn.example.com/abc', ''],
  ['https://cdn.example.com', ''],
  ['/pictures/1.jpg', '.jpg'],
])('%s names a file that ends in "%s"', (address, extension) => expect(extensionIn(address)).toBe(extension));

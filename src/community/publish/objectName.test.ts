/*
 * Checks folder, day, digest and extension of the names for uploaded files.
 */
import { objectName } from './objectName';

// The ending in the address wins over the type, so `.MOV` keeps its capitals. Dots in folders
// don't count.
test.each([
  ['file:///cache/ImageManipulator/1-2.jpg', 'image/jpeg', 'images', '.jpg'],
  ['file:///cache/1.0/clip.MOV', 'video/quicktime', 'videos', '.MOV'],
  ['file:///com.vantaro.creator/cache/clip', 'video/mp4', 'videos', '.mp4'],
  ['blob:https://vantaro.example/0b1c-2d', 'video/quicktime', 'videos', '.mov'],
  ['blob:https://vantaro.example/0b1c-2d', 'video/x-unheard-of', 'videos', ''],
])('%s of the type %s goes among the %s, with "%s"', (uri, type, folder, extension) => {
  // Months count from 0, so 2 is March.
  jest.useFakeTimers({ now: new Date(2027, 2, 5) });
  const name = objectName({ uri, type, width: 1, height: 1, size: 1 });
  expect(name).toMatch(new RegExp(`^app/${folder}/community/20270305/[0-9a-f]{64}${extension.replace('.', '\\.')}$`));
});

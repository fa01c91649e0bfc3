/*
 * Pins the moment at which a video counts as watched, with both times cut to whole seconds.
 */
import { isWatched } from './finishPlay';

test.each([
  ['in the middle', 11.9, 12.4, false],
  ['in the last, begun second', 12, 12.4, true],
  ['at the end of whole seconds', 12, 12, true],
  ['of less than a second', 0.1, 0.8, true],
  ['of unknown length', 3, 0, false],
])('a video %s', (_, seconds, duration, watched) => expect(isWatched(seconds, duration)).toBe(watched));

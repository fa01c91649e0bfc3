/*
 * Checks how `clockText` rounds, splits and pads seconds, with NaN as zero.
 */
import { clockText } from './clockText';

test.each([
  [90, '01:30'],
  [59.6, '01:00'],
  [3725, '62:05'],
  [0, '00:00'],
  [Number.NaN, '00:00'],
])('%d seconds are %s', (seconds, text) => expect(clockText(seconds)).toBe(text));

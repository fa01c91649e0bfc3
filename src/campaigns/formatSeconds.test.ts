/*
 * Checks formatSeconds where units change: 60 and 3600 stay in the smaller unit, and fractions are
 * cut off.
 */
import { formatSeconds } from './formatSeconds';

test.each([
  [45, '45s'],
  [60, '60s'],
  [61, '1m1s'],
  [90.7, '1m30s'],
  [120, '2m0s'],
  [3600, '60m0s'],
  [3661, '1h1m1s'],
  [7230, '2h30s'],
])('%d seconds are %s', (seconds, text) => expect(formatSeconds(seconds)).toBe(text));

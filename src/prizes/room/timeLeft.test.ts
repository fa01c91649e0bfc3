/*
 * Checks the split into days and hours, and that the last hour shows as 01.
 */
import { timeLeft } from './timeLeft';

const HOUR = 3_600_000;

test.each([
  [0, '00', '01'],
  [59 / 60, '00', '01'],
  [25, '01', '01'],
  [48, '02', '00'],
  [48 - 1 / 60, '01', '23'],
  [2400, '100', '00'],
])('%d hours', (left, days, hours) => expect(timeLeft(left * HOUR)).toEqual({ days, hours }));

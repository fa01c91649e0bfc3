/*
 * Checks how the servers' times are read, shown and subtracted.
 */
import { formatDate, getCurrentTimeStr, getDiffMills, getHourMinStr, getMills } from './dates';

const MORNING = '05/08/2025 08:30:00';

// The day comes first, so 05/08 is the fifth of August, "Agt" in Indonesian.
test.each([
  [MORNING, undefined, undefined, '05 Agt 2025 08:30:00'],
  [MORNING, 'yyyy-MM-DD', undefined, '2025-08-05'],
  ['2025-08-05', 'MMM DD, YYYY', 'yyyy-MM-DD', 'Agt 05, 2025'],
  ['null', undefined, undefined, ''],
  [undefined, undefined, undefined, ''],
  ['soon', undefined, undefined, ''],
])('%s as %s is %s', (text, format, inputFormat, shown) => {
  expect(formatDate(text, format, inputFormat)).toBe(shown);
});

test('now is written with a full year', () => {
  expect(getCurrentTimeStr('yyyyMMDD')).toMatch(/^20\d{6}$/);
});

// The second time is one second earlier, so the difference is negative.
test('a missing time is no number', () => {
  expect(getMills(undefined)).toBeNaN();
  expect(getDiffMills(MORNING, '05/08/2025 08:29:59')).toBe(-1000);
});

// 10:29:40 is 119.67 minutes away, rounded to 120, and zero minutes are left out. A time that has
// passed makes both parts negative, which shows nothing.
test.each([
  ['09:50:00', '1h20min'],
  ['10:10:00', '1h40min'],
  ['10:29:40', '2h'],
  ['10:30:00', '2h'],
  ['08:30:20', ''],
  ['08:30:00', ''],
  ['06:00:00', ''],
])('until %s it is %s', (time, left) => {
  expect(getHourMinStr(MORNING, `05/08/2025 ${time}`)).toBe(left);
});

/*
 * Stops the clock at noon on 5 August 2025 (month 7, counted from 0) and checks each answer
 * against it.
 */
import { getLoginStatusStr } from './getLoginStatusStr';

beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 7, 5, 12) }));
afterAll(() => jest.useRealTimers());

// Full 24-hour spans count, not calendar days: 23 hours ago is still today.
test.each([
  ['06/08/2025 12:00:00', 'Login Today'],
  ['04/08/2025 13:00:00', 'Login Today'],
  ['04/08/2025 11:00:00', 'Login Yesterday'],
  ['02/08/2025 12:00:00', 'Login 3 Days Ago'],
  ['05/07/2025 12:00:00', 'Login 1 Month Ago'],
  ['04/07/2025 12:00:00', 'Login More Than 1 Month Ago'],
  [undefined, 'Login More Than 1 Month Ago'],
])('who was last here at %s: %s', (lastLoginTime, text) => {
  expect(getLoginStatusStr(lastLoginTime)).toBe(text);
});

/*
 * Drives `onNewDay` with a fake clock and the captured `AppState` listener, first by returns to
 * the application, then by its own interval.
 */
import { AppState } from 'react-native';
import { onNewDay } from './onNewDay';

const HOUR = 3_600_000;

test('a page hears once of each day on which the user returns, or that begins meanwhile', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const action = jest.fn();
  jest.useFakeTimers({ now: new Date(2026, 11, 23, 23, 50) });
  onNewDay(action);
  const change = listen.mock.calls[0]?.[1] as (state: string) => void;
  const returnAt = (day: number, hour: number) => {
    jest.setSystemTime(new Date(2026, 11, day, hour));
    change('background');
    change('active');
    return action.mock.calls.length;
  };
  expect([returnAt(23, 23), returnAt(24, 0), returnAt(24, 8), returnAt(26, 8)]).toEqual([0, 1, 1, 2]);
  // From 8:00 on the 26th to 1:00 on the 27th: the look at midnight acts, the sixty after it
  // don't.
  jest.advanceTimersByTime(17 * HOUR);
  expect(action).toHaveBeenCalledTimes(3);
});

/*
 * Runs toasts on fake time, with the spoken announcements caught by a spy, to check how long a
 * text stands and which ones are ignored.
 */
import { AccessibilityInfo } from 'react-native';
import { Toast } from './Toast';

jest.useFakeTimers();

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue();

beforeEach(() => announce.mockClear());

test('the newest text stands for two seconds, and each is read aloud', () => {
  Toast.info('Saved');
  jest.advanceTimersByTime(1500);
  Toast.info('Copied');
  // Now 3.4 seconds after 'Saved', whose own time is long over, 'Copied' must still stand.
  jest.advanceTimersByTime(1900);
  expect(Toast.text).toBe('Copied');
  jest.advanceTimersByTime(100);
  expect(Toast.text).toBe('');
  expect(announce.mock.calls).toEqual([['Saved'], ['Copied']]);
});

test.each([null, undefined, 'null', ''])('a server that gives %p as its reason is not quoted', (reason) => {
  Toast.info(reason as string);
  expect(Toast.text).toBe('');
  expect(announce).not.toHaveBeenCalled();
});

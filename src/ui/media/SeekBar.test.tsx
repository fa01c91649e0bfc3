/*
 * Checks which times a seek bar reports, for touches and drags and for a screen reader's actions.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SeekBar } from './SeekBar';

/** A bar 200 wide that begins at 30, touched at 80 and dragged to another place. */
function dragTo(pageX: number, duration: number) {
  const onSeek = jest.fn();
  render(<SeekBar seconds={0} duration={duration} onSeek={onSeek} />);
  const bar = screen.getByRole('adjustable');
  fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 200 } } });
  // The bar's beginning follows from these two: 80 - 50 = 30.
  fireEvent(bar, 'responderGrant', { nativeEvent: { pageX: 80, locationX: 50 } });
  // `locationX` is 0 here, so a bar that used it during a drag would fail.
  fireEvent(bar, 'responderMove', { nativeEvent: { pageX, locationX: 0 } });
  return onSeek.mock.calls.flat();
}

// The touch gives 50 / 200 of 60 seconds, which is 15. The drag to 130 gives 100 / 200, which is
// 30; those to 0 and 300 would give -9 and 81, and are held at the ends.
test.each([
  ['within the bar', 130, 60, [15, 30]],
  ['before its beginning', 0, 60, [15, 0]],
  ['beyond its end', 300, 60, [15, 60]],
  ['of a video whose length nobody knows', 130, 0, []],
])('a drag %s', (_, pageX, duration, sought) => expect(dragTo(pageX, duration)).toEqual(sought));

// A step is a tenth of 60 seconds, so 58 and 2 would pass the ends.
test.each([
  [30, 'increment', 36],
  [30, 'decrement', 24],
  [58, 'increment', 60],
  [2, 'decrement', 0],
])('from %p seconds, a voice can %s to %p', (seconds, actionName, sought) => {
  const onSeek = jest.fn();
  render(<SeekBar seconds={seconds} duration={60} onSeek={onSeek} />);
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
  expect(onSeek).toHaveBeenCalledWith(sought);
});

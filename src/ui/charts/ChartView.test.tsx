/*
 * Renders the chart, reports a size to it by hand, then fires touch events at its two outermost
 * views and checks which label the touch picks. The inner view takes the first touch, the outer
 * one the moves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ChartView } from './ChartView';

const series = { XData: ['Mon', 'Tue', 'Wed'], YData: [10, 20, 30], splitNumber: 0 };

/** A chart whose three values stand at 46, 113 and 180, 100 points from the left of the screen. */
function open(option = series) {
  render(<ChartView option={option} notMoneyNum />);
  const [frame, chart] = screen.UNSAFE_getAllByType(View) as [ReactTestInstance, ReactTestInstance];
  // Nothing is laid out in a test, and the chart draws nothing while its width is 0.
  fireEvent(chart, 'layout', { nativeEvent: { layout: { width: 200, height: 200 } } });
  return { frame, chart };
}

const finger = (x: number, y = 50) => ({ nativeEvent: { pageX: 100 + x, pageY: y, locationX: x } });

test('a touch tells the nearest value, and so does a finger that moves sideways', () => {
  const { frame, chart } = open();
  fireEvent(chart, 'responderGrant', finger(100));
  // Once on the axis and once in the tip. The finger is 13 points from 113, but 54 and 67 or more
  // from the others.
  expect(screen.getAllByText('Tue')).toHaveLength(2);
  fireEvent(frame, 'responderMove', finger(170, 90));
  expect(screen.getAllByText('Wed')).toHaveLength(2);
});

// Sideways must exceed both 4 points and the vertical way: 10 beats 4, but 4 against 20 and 2
// against 0 fail.
test.each([
  ['sideways', finger(110, 54), true],
  ['down', finger(104, 70), false],
  ['hardly', finger(102), false],
])('a finger that moves %s', (_, place, reads) => {
  const { frame, chart } = open();
  fireEvent(chart, 'responderGrant', finger(100));
  expect(frame.props.onMoveShouldSetResponder(place)).toBe(reads);
});

test('while nothing is known there is an outline without figures', () => {
  open({ XData: [], YData: [], splitNumber: 0 });
  expect(screen.queryAllByText(/./)).toEqual([]);
});

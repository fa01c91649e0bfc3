/*
 * Drives an `Overlay` without drawing it: `shown` calls `show` and then `open`, as the host does
 * after layout, and fake timers let the animations run out.
 */
import { Text } from '@/ui/Text';
import { Overlay } from './Overlay';

const question = <Text>Leave?</Text>;
const answer = <Text>Gone.</Text>;

jest.useFakeTimers();

/** Shows an element and lets it come to rest. */
function shown(options?: Parameters<Overlay['show']>[1]) {
  const overlay = new Overlay();
  overlay.show(question, options);
  // A height of 200 takes 0.6 * 200 = 120 ms to open, or 150 ms in the middle. Closing takes 190,
  // so 1000 ms are enough for each.
  overlay.open(200);
  jest.advanceTimersByTime(1000);
  return overlay;
}

test('a closed element is removed once it is out of sight', () => {
  const overlay = shown();
  overlay.hide();
  expect(overlay).toMatchObject({ element: question, closing: true });
  jest.advanceTimersByTime(1000);
  expect(overlay).toMatchObject({ element: null, closing: false });
});

test('a bare element goes at once', () => {
  const overlay = shown({ isBare: true });
  expect(overlay.hide()).toBe(true);
  expect(overlay.element).toBeNull();
});

test('an element that comes while another one leaves opens afresh and stays', () => {
  const overlay = shown();
  overlay.hide();
  // This sets `hidden` back to 1, which stops the closing before it can remove the new element. As
  // the old one was leaving, `opening` goes from 1 to 2.
  overlay.show(answer);
  jest.advanceTimersByTime(1000);
  expect(overlay).toMatchObject({ element: answer, closing: false, opening: 2 });
});

test.each([
  ['takes the place of one at the same place', undefined, 1],
  ['opens anew at another place', { isCenter: true }, 2],
])('an element %s', (_, options, opening) => {
  const overlay = shown();
  overlay.show(answer, options);
  expect(overlay).toMatchObject({ element: answer, opening });
});

test('an element that stays for ever gives way to nothing else', () => {
  const overlay = shown({ forever: true });
  overlay.show(answer);
  overlay.hide();
  jest.advanceTimersByTime(1000);
  expect(overlay.element).toBe(question);
  // It clears the options too, and `forever` with them, so the next `show` works again.
  overlay.hideNoAnimated();
  overlay.show(answer);
  expect(overlay.element).toBe(answer);
});

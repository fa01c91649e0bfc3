/*
 * Checks `whenShown` against a fake page whose `focus` and `blur` the test sends itself.
 */
import { whenShown } from './whenShown';

function openPage(isShown: boolean) {
  const listeners: Record<string, () => void> = {};
  const page = {
    isFocused: () => isShown,
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => delete listeners[event];
    },
  };
  const action = jest.fn();
  const stop = whenShown(page, action);
  return { action, stop, tell: (event: string) => listeners[event]?.() };
}

test.each([
  ['before it is told so', true],
  ['only later', false],
])('acts once for each showing of a page that is in view %s', (_, isShown) => {
  const { action, stop, tell } = openPage(isShown);
  // A page in view has already acted inside `whenShown`, so this event adds nothing; for the other
  // one it is the first showing. Both come to one.
  tell('focus');
  expect(action).toHaveBeenCalledTimes(1);
  tell('blur');
  tell('focus');
  expect(action).toHaveBeenCalledTimes(2);
  stop();
  tell('focus');
  expect(action).toHaveBeenCalledTimes(2);
});

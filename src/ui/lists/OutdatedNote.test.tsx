import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Toast } from '@/ui/overlays/Toast';
import { OutdatedNote } from './OutdatedNote';

jest.useFakeTimers();

test.each([
  ['whoever looks at the list learns that it is old', { isFocused: () => true }, 'Failed to load'],
  ['whoever is on another page does not', { isFocused: () => false }, ''],
  ['a list on a sheet is always looked at', undefined, 'Failed to load'],
])('%s', (_, page, text) => {
  // The toast is shared by all cases, so the text of an earlier one has to go first.
  Toast.closeToast();
  render(
    <NavigationContext.Provider value={page as never}>
      <OutdatedNote />
    </NavigationContext.Provider>,
  );
  // `render` has already run the effect by now, so there is nothing to wait for.
  expect(Toast.text).toBe(text);
});

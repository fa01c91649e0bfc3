/*
 * Draws a page with overlays through `OverlayRoot` and `OverlayHost`, and checks what a user
 * meets: buttons that close their own sheet, a sheet that fails to draw, and which layer can be
 * heard and closed. Each test calls `openPage` first and then shows elements in the overlays it
 * has passed in or got back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { offerBackKey } from '@/platform/backKeyListeners';
import { Text } from '@/ui/Text';
import { AlertSheet } from './AlertSheet';
import { Overlay } from './Overlay';
import { OverlayHost, OverlayRoot } from './OverlayHost';
import { SendButton } from './SendButton';

// Closing is animated, so a sheet leaves the tree only when a test moves the clock on.
jest.useFakeTimers();

/** A page below overlays. */
function openPage(overlay = new Overlay(), ...higher: Overlay[]) {
  render(
    <SafeAreaProvider>
      <OverlayRoot>
        <Text>the page</Text>
        {[overlay, ...higher].map((overlay, index) => (
          <OverlayHost key={index} overlay={overlay} />
        ))}
      </OverlayRoot>
    </SafeAreaProvider>,
  );
  return overlay;
}

test('a sheet closes itself in any host, and two quick taps on its button count once', () => {
  const onPress = jest.fn();
  const overlay = openPage();
  act(() => overlay.show(<AlertSheet title="Leave?" buttons={[{ title: 'Yes', onPress }]} />));
  const button = screen.getByText('Yes');
  fireEvent.press(button);
  // The sheet is still drawn while it closes, so the button can be pressed again, but the overlay
  // is no longer open.
  fireEvent.press(button);
  act(() => jest.advanceTimersByTime(1000));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Leave?')).toBeNull();
});

test.each([
  ['closes once it is done', false],
  ['leaves the sheet open that has come after it', true],
])('a sheet whose button sends something %s', async (_, hasNext) => {
  // The press on "Save" puts the resolver here, so `finish` does nothing before that.
  let finish = (_isDone: boolean) => {};
  const send = () =>
    new Promise<boolean>((resolve) => {
      finish = resolve;
    });
  const overlay = openPage();
  act(() => overlay.show(<SendButton title="Save" onPress={send} />));
  fireEvent.press(screen.getByText('Save'));
  expect(overlay.isOpen).toBe(true);
  // The new sheet raises `showing` from 1 to 2. The old sheet's `close` still compares with 1, so
  // it returns false and closes nothing.
  if (hasNext) act(() => overlay.show(<Text>what is typed now</Text>));
  await act(async () => finish(true));
  expect(overlay.isOpen).toBe(hasNext);
});

test('a sheet that cannot be drawn goes, and leaves the page and later sheets alone', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React's own report
  const Broken = () => {
    throw new Error('no such record');
  };
  const overlay = openPage();
  // With `forever` set `hide` would leave the element where it is, so this also checks that a
  // failure goes through `hideNoAnimated`.
  for (const options of [{}, { forever: true }]) {
    act(() => overlay.show(<Broken />, options));
    expect(overlay.element).toBeNull();
  }
  act(() => overlay.show(<Text>a later sheet</Text>));
  // The later sheet covers the page and hides it from queries, hence the option.
  expect(screen.getByText('the page', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByText('a later sheet')).toBeTruthy();
});

test('only what lies on top can be heard, and the back key or its like closes it, whichever came last', () => {
  const [lower, higher] = [new Overlay(1), new Overlay(2)];
  openPage(lower, higher);
  // The query skips what is hidden from a screen reader, so this lists only what can be heard.
  const heard = () => ['the page', 'a greeting', 'an update'].filter((text) => screen.queryByText(text));
  const goBack = () =>
    act(() => {
      offerBackKey();
      jest.advanceTimersByTime(1000);
    });
  // The higher overlay is shown first on purpose: the order of the hosts and the levels decide
  // what lies on top, not the order of showing.
  act(() => higher.show(<Text>an update</Text>));
  act(() => lower.show(<Text>a greeting</Text>));
  expect(heard()).toEqual(['an update']);
  goBack();
  expect(heard()).toEqual(['a greeting']);
  // The event climbs from the text to the layer around it, which handles it with `hide`.
  fireEvent(screen.getByText('a greeting'), 'accessibilityEscape');
  act(() => jest.advanceTimersByTime(1000));
  expect(heard()).toEqual(['the page']);
});

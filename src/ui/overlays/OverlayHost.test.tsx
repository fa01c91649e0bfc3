import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '@/ui/Text';
import { AlertSheet } from './AlertSheet';
import { Overlay } from './Overlay';
import { OverlayHost } from './OverlayHost';

jest.useFakeTimers();

/** A page below an overlay. */
function openPage() {
  const overlay = new Overlay();
  render(
    <SafeAreaProvider>
      <Text>the page</Text>
      <OverlayHost overlay={overlay} />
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
  fireEvent.press(button);
  act(() => jest.advanceTimersByTime(1000));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Leave?')).toBeNull();
});

test('a sheet that cannot be drawn goes, and leaves the page and later sheets alone', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React's own report
  const Broken = () => {
    throw new Error('no such record');
  };
  const overlay = openPage();
  for (const options of [{}, { forever: true }]) {
    act(() => overlay.show(<Broken />, options));
    expect(overlay.element).toBeNull();
  }
  act(() => overlay.show(<Text>a later sheet</Text>));
  expect(screen.getByText('the page')).toBeTruthy();
  expect(screen.getByText('a later sheet')).toBeTruthy();
});

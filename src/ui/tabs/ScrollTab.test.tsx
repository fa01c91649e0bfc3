/*
 * Presses titles and feeds scroll positions to the pager, then checks which tabs are reported and
 * which pages are drawn. Three tabs are drawn anew before each test, with the first chosen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/ui/Text';
import { ScrollTab } from './ScrollTab';

const onTabChanged = jest.fn();

beforeEach(() => {
  onTabChanged.mockClear();
  const renderPage = (index: number) => <Text>page {index}</Text>;
  render(<ScrollTab titles={['All', 'Open', 'Done']} renderPage={renderPage} onTabChanged={onTabChanged} />);
});

const press = (title: string) => fireEvent.press(screen.getByText(title));

/** Where the pages stand, one after the other, counted in pages. */
function scroll(...positions: number[]) {
  const pager = screen.UNSAFE_getByProps({ pagingEnabled: true });
  // Position 0.3 becomes an offset of 108 on a page 360 wide.
  for (const position of positions)
    fireEvent.scroll(pager, {
      nativeEvent: { contentOffset: { x: position * 360 }, layoutMeasurement: { width: 360 } },
    });
}

test.each<[string, () => void, number[]]>([
  ['a swipe chooses the page that comes to rest', () => scroll(0.3, 0.8, 1), [1]],
  ['a swipe that falls back chooses none', () => scroll(0.3, 0.1, 0), []],
  [
    'a press passes the pages between',
    () => {
      press('Done');
      // Passes page 1 exactly, which mustn't be reported: the press has already chosen page 2.
      scroll(0.5, 1, 1.5, 2);
    },
    [2],
  ],
  ['a press on the chosen tab does nothing', () => press('All'), []],
])('%s', (_, act, chosen) => {
  act();
  expect(onTabChanged.mock.calls.flat()).toEqual(chosen);
});

test('a page is drawn when its tab is first chosen, and stays', () => {
  press('Done');
  expect(screen.queryByText('page 1', { includeHiddenElements: true })).toBeNull();
  // Page 0 is no longer the chosen one and so is hidden, but it must still be there.
  expect(screen.getByText('page 0', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByText('page 2')).toBeTruthy();
});

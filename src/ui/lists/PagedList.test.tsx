/*
 * Counts a list's requests against a page whose focus the test sends by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from '@/ui/Text';
import { TabFocus } from '../tabs/TabFocus';
import { PagedList } from './PagedList';

test('a list loads once when its page comes into view, and also when it is drawn anew there', async () => {
  const page = new TabFocus();
  const api = jest.fn().mockResolvedValue({ list: [{ id: 1 }], totalPage: 1 });
  const draw = () => render(<PagedList api={api} navigation={page} renderItem={() => <Text>A row</Text>} />);

  draw();
  // Drawing alone must not ask for anything.
  expect(api).not.toHaveBeenCalled();
  act(() => page.tell('focus'));
  await screen.findByText('A row');
  expect(api).toHaveBeenCalledTimes(1);

  screen.unmount();
  // The same page is used again with no second focus, so the new list must learn by itself that it
  // is in view.
  draw(); // as a change of its file does in development
  await screen.findByText('A row');
  expect(api).toHaveBeenCalledTimes(2);
});

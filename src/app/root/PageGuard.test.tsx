/*
 * Draws a page that breaks on its data inside the guard, and checks that the guard's text appears
 * and storage stays empty.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react';
import { Remembered } from '@/app/requests/Remembered';
import { Text } from '@/ui/Text';
import { PageGuard } from './PageGuard';

const settled = () => act(() => new Promise(setImmediate));

test('an answer that breaks its page is not kept for the next start', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // The second row has no name, so toUpperCase throws while the page is drawn, but only once the
  // answer has come.
  const names = new Remembered('everybody', 'names', async () => [{ name: 'Budi' }, {} as { name: string }]);
  const Names = observer(() => <Text>{names.data?.map(({ name }) => name.toUpperCase())}</Text>);
  render(
    <PageGuard>
      <Names />
    </PageGuard>,
  );
  await act(() => names.load());
  // Lets pending work finish, so that a late write would be found too.
  await settled();
  expect(screen.getByText('Try again')).toBeTruthy();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

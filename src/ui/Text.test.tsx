/*
 * Puts an object where a string belongs, which React would otherwise refuse with an error.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Text } from './Text';

test('a record in the place of a text shows nothing, and harms no other', () => {
  const record = { name: 'Sinta' } as never;
  render(
    <View>
      <Text>{record}</Text>
      <Text>By {record}</Text>
      <Text>By {'Rina'}</Text>
    </View>,
  );
  // "By {record}" vanishes whole, so not even its "By" is found.
  expect(screen.getAllByText(/./)).toEqual([screen.getByText('By Rina')]);
});

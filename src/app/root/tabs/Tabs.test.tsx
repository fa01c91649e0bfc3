/*
 * Puts a page that throws beside a sound one, in the real navigator with a bar of plain texts, and
 * switches from one to the other.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/ui/Text';
import { Tabs } from './Tabs';

/**
 * Throws while rendering, which is when an error boundary can catch it.
 */
const Broken = () => {
  throw new Error('Nobody can draw this');
};

test('a main page that breaks leaves the others alone', () => {
  // React reports caught errors on the console too; this keeps them out of the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <NavigationContainer>
      <Tabs.Navigator
        bar={({ names, onPress }) =>
          names.map((name) => (
            <Text key={name} onPress={() => onPress(name)}>
              {name}
            </Text>
          ))
        }
      >
        <Tabs.Screen name="my" getComponent={() => Broken} />
        <Tabs.Screen name="home" getComponent={() => () => <Text>Welcome</Text>} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('Try again')).toBeTruthy();
  fireEvent.press(screen.getByText('home'));
  expect(screen.getByText('Welcome')).toBeTruthy();
  // The broken page stays mounted behind the other, so this relies on the query passing over
  // hidden elements.
  expect(screen.queryByText('Try again')).toBeNull();
});

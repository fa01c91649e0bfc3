/*
 * Runs two pages in a real stack and reads the status bars that are in the tree after each step.
 * `NavBar` gets `white` from the route's parameters, so the test can change it both by moving
 * between pages and on the spot.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { NavBar } from './NavBar';

const Stack = createNativeStackNavigator();
const pages = createNavigationContainerRef<{ product: { white: boolean }; address: undefined }>();

/** The colours that the pages ask for. Without any, the clock is dark. */
const clock = () => screen.UNSAFE_queryAllByType(StatusBar).map(({ props }) => props.barStyle);

test('the clock is white over a white title, as long as that page is in view', () => {
  render(
    <NavigationContainer ref={pages as never}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="product" initialParams={{ white: true }}>
          {({ route }) => <NavBar title="" white={(route.params as { white: boolean }).white} />}
        </Stack.Screen>
        <Stack.Screen name="address">{() => <NavBar title="" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(clock()).toEqual(['light-content']);
  act(() => pages.navigate('address'));
  // The product page stays mounted below the address page, so the empty list shows that focus
  // decides, not unmounting.
  expect(clock()).toEqual([]);
  act(() => pages.goBack());
  expect(clock()).toEqual(['light-content']);
  // Draws the same page again without leaving it: the bar must follow `white` too, not only focus.
  act(() => pages.setParams({ white: false }));
  expect(clock()).toEqual([]);
});

/*
 * Checks that a page can close itself after another has opened over it. A real stack is filled
 * page by page, the hook's function is taken out of the page in the middle and called last, and
 * the names still on the stack are compared.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from './goTo';
import { useClosePage } from './useClosePage';

const Stack = createNativeStackNavigator();

it.each([
  ['closes its own page', 1, ['first', 'beneath it', 'over it']],
  ['closes its own page with the one beneath', 2, ['first', 'over it']],
])('%s, and leaves the one alone that has opened over it', async (_, pages, left) => {
  let close = () => {};
  const Closing = () => {
    close = useClosePage(pages);
    return null;
  };
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="beneath it">{() => null}</Stack.Screen>
        <Stack.Screen name="closing" component={Closing} />
        <Stack.Screen name="over it">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('beneath it'));
  await act(async () => navigationRef.navigate('closing'));
  await act(async () => navigationRef.navigate('over it'));
  await act(async () => close());
  // The stack stood at first, beneath it, closing, over it. The pop counts from the closing page
  // downwards: 1 takes only that page, 2 takes "beneath it" as well.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
});

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from './goTo';
import { useClosePage } from './useClosePage';

const Stack = createNativeStackNavigator();

it('leaves the page alone that has opened over the one that closes', async () => {
  let close = () => {};
  const Closing = () => {
    close = useClosePage();
    return null;
  };
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="closing" component={Closing} />
        <Stack.Screen name="over it">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('closing'));
  await act(async () => navigationRef.navigate('over it'));
  await act(async () => close());
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['first', 'over it']);
});

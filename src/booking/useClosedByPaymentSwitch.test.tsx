/*
 * Mounts the hook in a real navigator on the app's own store, because it works with both: it reads
 * the way to pay from the store and closes the page around it, which shows in the navigator's list
 * of routes.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '../navigation/goTo';
import { HomeActions } from '../store/homeSlice';
import { store } from '../store/store';
import { useClosedByPaymentSwitch } from './useClosedByPaymentSwitch';

const Stack = createNativeStackNavigator();
const Prices = () => {
  useClosedByPaymentSwitch();
  return null;
};

it('takes a page with prices in cash out from under the page on which the guest turns to points', async () => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="days">{() => null}</Stack.Screen>
          <Stack.Screen name="prices" component={Prices} />
          <Stack.Screen name="switch">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => navigationRef.navigate('prices'));
  await act(async () => navigationRef.navigate('switch'));
  // The prices page must be mounted by now: the hook compares each later value with the one it saw
  // on its first render.
  await act(async () => store.dispatch(HomeActions.setPaymentByVp(true)));
  // Only `prices` leaves the stack, although `switch` lies above it.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['days', 'switch']);
});

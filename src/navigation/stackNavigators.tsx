/*
 * Turns each route table into a native stack with no headers and no swipe back. The first entry of
 * a table is the page that its stack opens on, so the order of entries matters.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { guardedScreen } from './BrokenPage';
import { BOOKING_STACK_NAV, HOME_STACK_NAV, PROFILE_STACK_NAV, type ScreenName } from './routes';
import * as ScreenIndex from './screens';

const OPTIONS: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false };

function createStack(table: Record<string, { routeName: string; screen: ScreenName }>) {
  // Made once per table, outside the component: a stack made anew on each render would remount its
  // pages and lose their state.
  const Stack = createNativeStackNavigator();
  return function StackNavigator() {
    return (
      <Stack.Navigator screenOptions={OPTIONS} screenLayout={guardedScreen}>
        {Object.values(table).map(({ routeName, screen }) => (
          <Stack.Screen key={routeName} name={routeName} getComponent={() => ScreenIndex[screen]} />
        ))}
      </Stack.Navigator>
    );
  };
}

export const HomeStackNavigator = createStack(HOME_STACK_NAV);
export const BookingStackNavigator = createStack(BOOKING_STACK_NAV);
export const ProfileStackNavigator = createStack(PROFILE_STACK_NAV);

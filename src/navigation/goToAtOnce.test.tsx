/*
 * Covers a screen that navigates from its first effect, before the tabs around it have put their
 * state into the root. Signing in swaps the root's only screen for the tabs, whose home screen
 * calls goTo on mounting. The call then has to be tried again until the tabs are there.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { pause } from '../utils/waiting/pause';
import { goTo, navigationRef } from './goTo';
import { HOME_STACK_NAV, MAIN_TAB, MAIN_TAB_NAV } from './routes';

const Root = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

function Home() {
  useEffect(() => goTo(HOME_STACK_NAV.notificationScreen), []);
  return null;
}

const HomeTab = () => (
  <Stack.Navigator>
    <Stack.Screen name={HOME_STACK_NAV.homeScreen.routeName} component={Home} />
    <Stack.Screen name={HOME_STACK_NAV.notificationScreen.routeName}>{() => null}</Stack.Screen>
  </Stack.Navigator>
);

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name={MAIN_TAB_NAV.homeTab.routeName} component={HomeTab} />
  </Tab.Navigator>
);

const App = ({ isSignedIn }: { isSignedIn: boolean }) => (
  <NavigationContainer ref={navigationRef}>
    <Root.Navigator>
      {isSignedIn ? (
        <Root.Screen name={MAIN_TAB.routeName} component={Tabs} />
      ) : (
        <Root.Screen name="signin-screen">{() => null}</Root.Screen>
      )}
    </Root.Navigator>
  </NavigationContainer>
);

it('lets the first screen after a sign-in lead on as soon as it is drawn', async () => {
  // The signed-out render comes first so that the container is ready by the time Home mounts; goTo
  // returns without doing anything when it is not.
  const { rerender } = render(<App isSignedIn={false} />);
  rerender(<App isSignedIn />);
  // Tries are 20 ms apart, so 100 ms leaves room for several.
  await act(() => pause(100));
  expect(navigationRef.getCurrentRoute()?.name).toBe('notification-screen');
});

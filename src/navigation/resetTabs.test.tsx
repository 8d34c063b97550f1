/*
 * Checks that resetTabs and endOnHomePage leave nothing of an earlier journey behind. Each test
 * mounts the three tabs under a root stack, opens two pages above the front page, resets, and then
 * tries to go back or to the other tab. Hidden leftovers show up as a different current screen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { goBack, goTo, goToFirst, goToTab, navigationRef } from './goTo';
import { endOnHomePage, resetTabs } from './resetTabs';
import { BOOKING_STACK_NAV, HOME_STACK_NAV, MAIN_TAB, MAIN_TAB_NAV, PROFILE_STACK_NAV } from './routes';

const Root = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

function stackOf(routes: { routeName: string }[]) {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator>
      {routes.map(({ routeName }) => (
        <Stack.Screen key={routeName} name={routeName}>
          {() => null}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
const HomeTab = stackOf(Object.values(HOME_STACK_NAV));
const BookingTab = stackOf(Object.values(BOOKING_STACK_NAV));
const ProfileTab = stackOf(Object.values(PROFILE_STACK_NAV));

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name={MAIN_TAB_NAV.homeTab.routeName} component={HomeTab} />
    <Tab.Screen name={MAIN_TAB_NAV.bookingTab.routeName} component={BookingTab} />
    <Tab.Screen name={MAIN_TAB_NAV.profileScreen.routeName} component={ProfileTab} />
  </Tab.Navigator>
);

/**
 * The root stack is needed: both functions look for the MAIN_TAB route in the root state to find
 * the tabs beneath it.
 */
const renderApp = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name={MAIN_TAB.routeName} component={Tabs} />
      </Root.Navigator>
    </NavigationContainer>,
  );

/**
 * Gives the innermost open route, whichever tab it is in.
 */
const shownScreen = () => navigationRef.getCurrentRoute()?.name;
const { homeScreen, rewardAccountScreen, firstTimeLoginPromptScreen } = HOME_STACK_NAV;
const { nricAuthScreen, profileScreen } = PROFILE_STACK_NAV;

it.each([
  ['profile', { home: homeScreen, profile: nricAuthScreen }],
  ['home', { home: rewardAccountScreen, profile: profileScreen }],
] as const)('shows the %s tab with one screen, and the other with one too', async (front, screens) => {
  renderApp();
  await act(async () => goTo(firstTimeLoginPromptScreen));
  await act(async () => goTo(rewardAccountScreen));
  await act(async () => resetTabs(front, screens));
  expect(shownScreen()).toBe(screens[front].routeName);
  // With one screen in the stack this does nothing. Had older screens stayed beneath, it would
  // uncover the lowest of them and the next line would fail.
  await act(async () => goToFirst());
  expect(shownScreen()).toBe(screens[front].routeName);

  // The tab that was not brought to the front must have been replaced as well, so it is opened and
  // looked at too.
  const [other, tab] =
    front === 'home'
      ? (['profile', MAIN_TAB_NAV.profileScreen] as const)
      : (['home', MAIN_TAB_NAV.homeTab] as const);
  await act(async () => goToTab(tab));
  expect(shownScreen()).toBe(screens[other].routeName);
});

it('ends a journey with a page right above the front page', async () => {
  renderApp();
  await act(async () => goTo(firstTimeLoginPromptScreen));
  await act(async () => goTo(rewardAccountScreen));
  // The stack of front page, prompt and reward account becomes front page and profile update, so a
  // single step back must reach the front page.
  await act(async () => endOnHomePage(HOME_STACK_NAV.updateProfileScreen));
  expect(shownScreen()).toBe(HOME_STACK_NAV.updateProfileScreen.routeName);
  await act(async () => goBack());
  expect(shownScreen()).toBe(homeScreen.routeName);
});

/*
 * Checks where goTo, goToTab and openAnother lead when the real route tables are mounted with
 * empty screens. Each test starts from a fresh container on the home tab, moves through
 * `navigationRef`, and compares the result of `place` with the expected tab and stack. The tab
 * navigator is the root here, so a route of another tab is dispatched at once, without the wait
 * for the tabs to be drawn.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { goTo, goToTab, navigationRef, openAnother } from './goTo';
import { BOOKING_STACK_NAV, HOME_STACK_NAV, MAIN_TAB_NAV, PROFILE_STACK_NAV } from './routes';

const Nothing = () => null;

function stackOf(table: Record<string, { routeName: string }>) {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator>
      {Object.values(table).map(({ routeName }) => (
        <Stack.Screen key={routeName} name={routeName} component={Nothing} />
      ))}
    </Stack.Navigator>
  );
}

const Tab = createBottomTabNavigator();
/**
 * Built once, outside any render: a new component for a tab at each render would mount its stack
 * anew and lose its screens.
 */
const TABS = {
  [MAIN_TAB_NAV.homeTab.routeName]: stackOf(HOME_STACK_NAV),
  [MAIN_TAB_NAV.bookingTab.routeName]: stackOf(BOOKING_STACK_NAV),
  [MAIN_TAB_NAV.profileScreen.routeName]: stackOf(PROFILE_STACK_NAV),
};

/** The open tab and the screens in it, the lowest first. */
function place() {
  // The root state is that of the tabs, as no navigator lies around them. A tab that has not been
  // drawn has no state yet and yields its name alone.
  const tabs = navigationRef.getRootState() as NavigationState;
  const tab = tabs.routes[tabs.index];
  return [tab.name, ...(tab.state?.routes.map(({ name }) => name) ?? [])];
}

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Tab.Navigator>
        {Object.entries(TABS).map(([name, component]) => (
          <Tab.Screen key={name} name={name} component={component} />
        ))}
      </Tab.Navigator>
    </NavigationContainer>,
  );
});

it('opens a route of the present stack, and goes back to one that is open', () => {
  act(() => goTo(HOME_STACK_NAV.notificationScreen));
  act(() => goTo(HOME_STACK_NAV.contentDetailScreen, { link: '/a' } as never));
  expect(place()).toEqual(['home-tab', 'home-screen', 'notification-screen', 'content-detail-screen']);
  // Going back to the second of three screens drops the third, since goTo navigates with `pop:
  // true`.
  act(() => goTo(HOME_STACK_NAV.notificationScreen));
  expect(place()).toEqual(['home-tab', 'home-screen', 'notification-screen']);
});

it('opens a route of another tab above the first screen of that tab', () => {
  act(() => goTo(BOOKING_STACK_NAV.calendarTab, undefined as never));
  expect(place()).toEqual(['booking-tab', 'book-tab', 'calendar-tab']);
  act(() => goTo(PROFILE_STACK_NAV.profileQRScreen, { memberid: '1' }));
  act(() => goToTab(MAIN_TAB_NAV.bookingTab));
  // The booking tab still holds its calendar from before, so this goes back within the present
  // stack and closes it.
  act(() => goTo(BOOKING_STACK_NAV.bookingTab));
  expect(place()).toEqual(['booking-tab', 'book-tab']);
});

it('takes a route that two tabs hold within the present one', () => {
  // The entry is from the profile table, yet goTo compares route names, and the home stack has
  // this one too.
  act(() => goTo(PROFILE_STACK_NAV.privacyPolicyScreen, { label: 'Terms', uri: '/a' }));
  expect(place()).toEqual(['home-tab', 'home-screen', 'privacy-policy-screen']);
});

it('opens a second screen of one route', () => {
  act(() => goTo(BOOKING_STACK_NAV.hotelDetailTab, undefined as never));
  act(() => openAnother(BOOKING_STACK_NAV.hotelDetailTab, undefined as never));
  expect(place()).toEqual(['booking-tab', 'book-tab', 'hotel-detail-tab', 'hotel-detail-tab']);
});

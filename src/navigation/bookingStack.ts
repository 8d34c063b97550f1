import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { goToTab, navigationRef, openInItsTab, type ParamsArguments } from './goTo';
import { BOOKING_STACK_NAV, MAIN_TAB, MAIN_TAB_NAV, type RouteName } from './routes';

export type BookingRoute = (typeof BOOKING_STACK_NAV)[keyof typeof BOOKING_STACK_NAV];

/** A screen of the booking tab, to be opened with these parameters. */
export const bookingStep = <Route extends BookingRoute>(
  { routeName }: Route,
  ...[params]: ParamsArguments<Route>
) => ({ name: routeName, params: params as object | undefined });

const innerState = (state: NavigationState | undefined, name: string) =>
  state?.routes.find((route) => route.name === name)?.state as NavigationState | undefined;

function bookingStack() {
  if (!navigationRef.isReady()) return undefined;
  const tabs = innerState(navigationRef.getRootState(), MAIN_TAB.routeName);
  return innerState(tabs, MAIN_TAB_NAV.bookingTab.routeName);
}

/** Changes the booking tab without bringing it to the front. */
function dispatchToBookingStack(action: NavigationAction) {
  const stack = bookingStack();
  if (stack) navigationRef.dispatch({ ...action, target: stack.key });
}

/** Leaves only the given screens in the booking tab, the last one in front, with the categories beneath. */
export function resetBookingStack(...steps: ReturnType<typeof bookingStep>[]) {
  const routes = [bookingStep(BOOKING_STACK_NAV.bookingTab), ...steps];
  dispatchToBookingStack(CommonActions.reset({ index: routes.length - 1, routes }));
}

/** Begins a booking from outside its tab: what was open there has nothing to do with it. */
export function beginBooking(route: BookingRoute, params?: object) {
  if (!bookingStack()) return openInItsTab(route, params);
  resetBookingStack({ name: route.routeName, params });
  goToTab(MAIN_TAB_NAV.bookingTab);
}

/** Opens what a guest has waited for. Whoever went to another tab meanwhile finds it on coming back. */
export const addToBookingStack = ({ name, params }: { name: RouteName; params?: object }) =>
  dispatchToBookingStack(StackActions.push(name, params));

/**
 * Closes the pages of the booking tab, whose prices and names are in the currency and the language of their opening.
 * The dates of a stay that was looked for are still there.
 */
export function closeBookingPages() {
  const stack = bookingStack();
  const kept = stack?.routes[1]?.name === BOOKING_STACK_NAV.calendarTab.routeName ? 1 : 0;
  if (stack && stack.index > kept) dispatchToBookingStack(StackActions.pop(stack.index - kept));
}

import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { navigationRef, type ParamsArguments } from './goTo';
import { BOOKING_STACK_NAV, MAIN_TAB, MAIN_TAB_NAV } from './routes';

type BookingRoute = (typeof BOOKING_STACK_NAV)[keyof typeof BOOKING_STACK_NAV];

/** A screen of the booking tab, to be opened with these parameters. */
export const bookingStep = <Route extends BookingRoute>(
  { routeName }: Route,
  ...[params]: ParamsArguments<Route>
) => ({ name: routeName, params: params as object | undefined });

const innerState = (state: NavigationState | undefined, name: string) =>
  state?.routes.find((route) => route.name === name)?.state as NavigationState | undefined;

/** Changes the booking tab without bringing it to the front. */
function dispatchToBookingStack(action: NavigationAction) {
  if (!navigationRef.isReady()) return;
  const tabs = innerState(navigationRef.getRootState(), MAIN_TAB.routeName);
  const stack = innerState(tabs, MAIN_TAB_NAV.bookingTab.routeName);
  if (stack) navigationRef.dispatch({ ...action, target: stack.key });
}

/** Leaves only the given screens in the booking tab, the last one in front, with the categories beneath. */
export function resetBookingStack(...steps: ReturnType<typeof bookingStep>[]) {
  const routes = [bookingStep(BOOKING_STACK_NAV.bookingTab), ...steps];
  dispatchToBookingStack(CommonActions.reset({ index: routes.length - 1, routes }));
}

/** Opens what a guest has waited for. Whoever went to another tab meanwhile finds it on coming back. */
export const addToBookingStack = ({ name, params }: ReturnType<typeof bookingStep>) =>
  dispatchToBookingStack(StackActions.push(name, params));

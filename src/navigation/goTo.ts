import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { ParamsOf } from './params';
import {
  BOOKING_STACK_NAV,
  HOME_STACK_NAV,
  MAIN_TAB_NAV,
  PROFILE_STACK_NAV,
  type StackRoute,
  type TabRoute,
} from './routes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

const STACKS = [
  { tab: MAIN_TAB_NAV.homeTab, routes: Object.values(HOME_STACK_NAV) as StackRoute[] },
  { tab: MAIN_TAB_NAV.bookingTab, routes: Object.values(BOOKING_STACK_NAV) as StackRoute[] },
  { tab: MAIN_TAB_NAV.profileScreen, routes: Object.values(PROFILE_STACK_NAV) as StackRoute[] },
];

/** The parameters of a route, which may be left out when it can do without. */
export type ParamsArguments<Route extends StackRoute> =
  undefined extends ParamsOf<Route['routeName']>
    ? [params?: ParamsOf<Route['routeName']>]
    : [params: ParamsOf<Route['routeName']>];

/** The navigators that are open, each within the one before. */
function openNavigators() {
  const states: NavigationState[] = [];
  let state = navigationRef.getRootState() as NavigationState | undefined;
  while (state) {
    states.push(state);
    state = state.routes[state.index].state as NavigationState | undefined;
  }
  return states;
}

/** The stack that the member looks at. */
const presentStack = () => openNavigators().at(-1);

const isInPresentStack = (route: StackRoute) =>
  presentStack()?.routeNames?.includes(route.routeName) ?? false;

/** How long a busy phone may take to draw the tabs around a screen. */
const TRY_AGAIN_MS = 20;
const TRIES = 50;

/** Opens a route in the tab whose table it was taken from, even when the present stack has one of that name. */
export function openInItsTab(route: StackRoute, params?: object) {
  const stack = STACKS.find(({ routes }) => routes.includes(route));
  if (!stack) return;
  const isFirst = stack.routes[0] === route;
  const open = () =>
    navigationRef.dispatch(
      CommonActions.navigate(stack.tab.routeName, {
        screen: route.routeName,
        params,
        pop: true,
        ...(isFirst ? {} : { initial: false }),
      }),
    );
  // A screen that leads on as soon as it is drawn is sooner than the tabs around it, which would miss the call.
  const areTabsDrawn = () =>
    openNavigators().some(({ routeNames }) => routeNames?.includes(stack.tab.routeName));
  const openOnceDrawn = (triesLeft: number) => {
    if (triesLeft === 0 || areTabsDrawn()) open();
    else setTimeout(() => openOnceDrawn(triesLeft - 1), TRY_AGAIN_MS);
  };
  openOnceDrawn(TRIES);
}

/**
 * Goes to a route: within the present stack when that has it (back to it when it is already open),
 * else in the tab that holds it, with that tab's first screen beneath.
 */
export function goTo<Route extends StackRoute>(route: Route, ...[params]: ParamsArguments<Route>) {
  if (!navigationRef.isReady()) return;
  if (isInPresentStack(route)) {
    navigationRef.dispatch(CommonActions.navigate(route.routeName, params, { pop: true }));
  } else {
    openInItsTab(route, params);
  }
}

/** Opens a further screen of a route that may already be open, such as another room's detail. */
export function openAnother<Route extends StackRoute>(route: Route, ...[params]: ParamsArguments<Route>) {
  if (!navigationRef.isReady()) return;
  if (isInPresentStack(route)) navigationRef.dispatch(StackActions.push(route.routeName, params));
  else openInItsTab(route, params);
}

/** Puts a route in the place of the present screen. */
export function replaceWith<Route extends StackRoute>(route: Route, ...[params]: ParamsArguments<Route>) {
  if (!navigationRef.isReady()) return;
  if (isInPresentStack(route)) navigationRef.dispatch(StackActions.replace(route.routeName, params));
  else openInItsTab(route, params);
}

/** Shows a tab as it was left. */
export function goToTab(tab: TabRoute) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(tab.routeName));
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Back to the first screen of the present stack. */
export function goToFirst() {
  if (navigationRef.isReady() && (presentStack()?.index ?? 0) > 0)
    navigationRef.dispatch(StackActions.popToTop());
}

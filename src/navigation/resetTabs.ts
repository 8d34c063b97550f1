import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef, openInItsTab, type ParamsArguments } from './goTo';
import { type HOME_STACK_NAV, MAIN_TAB, MAIN_TAB_NAV, type StackRoute } from './routes';

/**
 * Begins the home and the profile tab anew, each with one screen, and shows the one that is named first.
 * For steps after which nothing that was open before may come back.
 */
export function resetTabs(front: 'home' | 'profile', screens: { home: StackRoute; profile: StackRoute }) {
  if (!navigationRef.isReady()) return;
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === MAIN_TAB.routeName)?.state;
  const holding = ({ routeName }: StackRoute) => ({ routes: [{ name: routeName }] });
  navigationRef.dispatch({
    ...CommonActions.reset({
      index: front === 'home' ? 0 : 1,
      routes: [
        { name: MAIN_TAB_NAV.homeTab.routeName, state: holding(screens.home) },
        { name: MAIN_TAB_NAV.profileScreen.routeName, state: holding(screens.profile) },
      ],
    }),
    target: tabs?.key,
  });
}

type HomeRoute = (typeof HOME_STACK_NAV)[keyof typeof HOME_STACK_NAV];

/** Closes everything in the home tab but the front page, and opens a screen on it: the last of a journey's steps. */
export function endOnHomePage<Route extends HomeRoute>(route: Route, ...[params]: ParamsArguments<Route>) {
  if (!navigationRef.isReady()) return;
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === MAIN_TAB.routeName)?.state;
  const home = tabs?.routes.find(({ name }) => name === MAIN_TAB_NAV.homeTab.routeName)?.state;
  const frontPage = home?.routes[0];
  if (!home?.key || !frontPage) return openInItsTab(route, params);
  const routes = [frontPage, { name: route.routeName, params }] as PartialState<NavigationState>['routes'];
  navigationRef.dispatch({ ...CommonActions.reset({ index: 1, routes }), target: home.key });
}

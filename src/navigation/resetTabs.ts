import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './goTo';
import { MAIN_TAB, MAIN_TAB_NAV, type StackRoute } from './routes';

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

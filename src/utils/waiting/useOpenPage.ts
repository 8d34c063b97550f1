import { NavigationContainerRefContext, NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

type StateLike = { routes: { key?: string; state?: StateLike }[] };

const holdsRoute = (state: StateLike | undefined, key: string): boolean =>
  state?.routes.some((route) => route.key === key || holdsRoute(route.state, key)) ?? false;

/**
 * Gives a function that tells whether the page around a component is still open, in front or beneath others. What
 * stands on no page, such as an alert, is always open.
 */
export function useOpenPage() {
  const root = useContext(NavigationContainerRefContext);
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(
    () => !root || !key || holdsRoute(root.getRootState() as StateLike | undefined, key),
    [root, key],
  );
}

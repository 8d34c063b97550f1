import { useCallback, useRef } from 'react';
import { navigationRef } from '../navigation/goTo';
import { ROOT_NAV } from '../navigation/routes';
import { AppAnalytics } from '../services/analytics';

/** Gives the function that reports each change of screen. The splash comes first and is not reported. */
export function useScreenViews() {
  const reported = useRef<string>(ROOT_NAV.splashScreen.routeName);
  return useCallback(() => {
    const name = navigationRef.getCurrentRoute()?.name;
    if (!name || name === reported.current) return;
    reported.current = name;
    void AppAnalytics.currentInstance.trackScreen({ screenName: name, screenClass: name });
  }, []);
}

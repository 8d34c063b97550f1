import { useCallback, useRef } from 'react';
import { navigationRef } from '../navigation/goTo';
import { AppAnalytics } from '../services/analytics';

/** Reports each change of screen, but not the first screen. */
export function useScreenViews() {
  const reported = useRef<string | undefined>(undefined);
  const remember = useCallback(() => {
    reported.current = navigationRef.getCurrentRoute()?.name;
  }, []);
  const report = useCallback(() => {
    const name = navigationRef.getCurrentRoute()?.name;
    if (!name || name === reported.current) return;
    reported.current = name;
    void AppAnalytics.currentInstance.trackScreen({ screenName: name, screenClass: name });
  }, []);
  return { remember, report };
}

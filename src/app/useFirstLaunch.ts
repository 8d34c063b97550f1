import { useEffect, useState } from 'react';
import { isKnownFirstLaunch, prepareFirstScreen } from './firstScreen';

/** Undefined until the stored flag is known; the splash screen stays that long. */
export function useFirstLaunch() {
  const [isFirstLaunch, setIsFirstLaunch] = useState(isKnownFirstLaunch);
  useEffect(() => {
    void prepareFirstScreen().isFirstLaunch.then((stored) => setIsFirstLaunch((known) => known ?? stored));
  }, []);
  return [isFirstLaunch, setIsFirstLaunch] as const;
}

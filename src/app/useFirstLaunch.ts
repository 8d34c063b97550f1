import { useEffect, useState } from 'react';
import { prepareFirstScreen } from './firstScreen';

/** Undefined until the stored flag is known; the splash screen stays that long. */
export function useFirstLaunch() {
  const [isFirstLaunch, setIsFirstLaunch] = useState<boolean>();
  useEffect(() => void prepareFirstScreen().then(setIsFirstLaunch), []);
  return [isFirstLaunch, setIsFirstLaunch] as const;
}

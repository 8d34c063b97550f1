import { useEffect, useState } from 'react';
import { StorageKeys } from '../config/storageKeys';
import { getItem } from '../platform/storage';

/** Undefined until the stored flag is known; the splash screen stays that long. */
export function useFirstLaunch() {
  const [isFirstLaunch, setIsFirstLaunch] = useState<boolean>();
  useEffect(() => {
    getItem(StorageKeys.isNotFirstLaunch).then(
      (stored) => setIsFirstLaunch(!stored),
      () => setIsFirstLaunch(true),
    );
  }, []);
  return [isFirstLaunch, setIsFirstLaunch] as const;
}

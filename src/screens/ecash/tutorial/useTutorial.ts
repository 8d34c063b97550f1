import { useEffect, useState } from 'react';
import type { StorageKey } from '../../../config/storageKeys';
import { getItem, setItem } from '../../../platform/storage/plainStorage';

/** The tutorial opens by itself while the flag under the key is set. */
export function useTutorial(key: StorageKey, { isShownOnce = false } = {}) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    let isOpen = true;
    const showIfFlagged = async () => {
      if ((await getItem(key)) !== 'true') return;
      if (isOpen) setIsShown(true);
      if (isShownOnce) await setItem(key, 'false');
    };
    // The tutorial can be opened by hand too.
    showIfFlagged().catch(() => undefined);
    return () => {
      isOpen = false;
    };
  }, [key, isShownOnce]);
  return { isShown, toggle: () => setIsShown((isVisible) => !isVisible) };
}

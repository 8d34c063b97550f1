import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/**
 * Gives a function that tells whether the guest is looking at the page around a component: an answer moves nobody who
 * has gone elsewhere. Tabs keep their pages, so that these still exist then. What stands on no page is always in front.
 */
export function useInFront() {
  const page = useContext(NavigationContext);
  return useCallback(() => page?.isFocused() ?? true, [page]);
}

import { NavigationContext, StackActions } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/**
 * Closes the page that it is called in, and no other that has opened over it meanwhile. With more `pages`, those beneath
 * it close too.
 */
export function useClosePage(pages = 1) {
  const page = useContext(NavigationContext);
  return useCallback(
    () => page?.dispatch({ ...StackActions.pop(pages), target: page.getState().key }),
    [page, pages],
  );
}

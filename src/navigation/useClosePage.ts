import { NavigationContext, StackActions } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Closes the page that it is called in, and no other that has opened over it meanwhile. */
export function useClosePage() {
  const page = useContext(NavigationContext);
  return useCallback(() => page?.dispatch({ ...StackActions.pop(), target: page.getState().key }), [page]);
}

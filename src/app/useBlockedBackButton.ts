import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/**
 * The app's own buttons lead back; the phone's would leave a payment or a check-in half done. Whoever listens last
 * is asked first, so this begins anew when the navigation, which would go back, has come up. Screens that listen
 * later still come first.
 */
export function useBlockedBackButton(isNavigationUp: boolean) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the change itself calls for a new listener.
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [isNavigationUp]);
}

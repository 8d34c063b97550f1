import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Has the phone's back button, which otherwise does nothing, leave a screen while that is in front. */
export function usePhoneBackButton(leave: () => void) {
  const leaveByPhone = useEffectEvent(leave);
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        leaveByPhone();
        return true;
      });
      return () => subscription.remove();
    }, []),
  );
}

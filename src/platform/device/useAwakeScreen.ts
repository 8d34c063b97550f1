import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** Keeps the screen on, which otherwise goes dark when nobody touches it for half a minute. */
export function useAwakeScreen(isNeeded = true) {
  const tag = useId();
  useEffect(() => {
    if (!isNeeded) return;
    const ignore = () => {};
    activateKeepAwakeAsync(tag).catch(ignore);
    return () => void deactivateKeepAwake(tag).catch(ignore);
  }, [isNeeded, tag]);
}

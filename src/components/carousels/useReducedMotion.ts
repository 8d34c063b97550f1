/*
 * Asks for the motion setting once on mounting, then follows its changes until the component goes
 * away.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the phone asks apps to move less. */
export function useReducedMotion() {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    // A failed query leaves the value at false.
    AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced, () => undefined);
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    return () => subscription.remove();
  }, []);
  return isReduced;
}

import { useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';

export type Done = () => void;

const HIDDEN = 0.01;

export interface TransitionProps {
  size?: number;
  width?: number;
  height?: number;
  duration?: number;
  easing?: EasingFunction;
  color?: string;
}

/** The scale of a layer that grows inside a control, and the way to run it. An interrupted run is never done. */
export function useFillScale(duration: number, easing: EasingFunction) {
  const [scale] = useState(() => new Animated.Value(HIDDEN));

  const run = (from: number, to: number, done?: Done) => {
    scale.setValue(from);
    Animated.timing(scale, { toValue: to, duration, easing, useNativeDriver: Platform.OS !== 'web' }).start(
      ({ finished }) => finished && done?.(),
    );
  };
  const hide = () => scale.setValue(HIDDEN);

  return { scale, run, hide };
}

/** A scaled layer at rest would still show as a dot. */
export const fillStyle = (scale: Animated.Value) => ({
  opacity: scale.interpolate({ inputRange: [HIDDEN, 0.1], outputRange: [0, 1], extrapolate: 'clamp' }),
  transform: [{ scale }],
});

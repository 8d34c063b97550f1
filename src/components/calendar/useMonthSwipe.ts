import { useMemo, useRef } from 'react';
import { PanResponder } from 'react-native';

export interface SwipeThresholds {
  /** Points per millisecond. */
  velocityThreshold: number;
  /** How far a swipe may stray up or down. */
  directionalOffsetThreshold: number;
}

const DEFAULTS: SwipeThresholds = { velocityThreshold: 0.3, directionalOffsetThreshold: 80 };

/** Handlers for the area on which a sideways swipe turns the month. */
export function useMonthSwipe(
  isEnabled: boolean,
  config: Partial<SwipeThresholds> = {},
  turn: (step: 1 | -1) => void,
) {
  const latest = useRef({ config, turn });
  latest.current = { config, turn };

  const responder = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
        onPanResponderRelease: (_, { vx, dx, dy }) => {
          const { velocityThreshold, directionalOffsetThreshold } = { ...DEFAULTS, ...latest.current.config };
          if (Math.abs(vx) < velocityThreshold || Math.abs(dy) > directionalOffsetThreshold) return;
          latest.current.turn(dx < 0 ? 1 : -1);
        },
      }),
    [],
  );
  return isEnabled ? responder.panHandlers : undefined;
}

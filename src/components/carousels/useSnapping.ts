/*
 * Turns slide numbers into scroll offsets and back for the phone's own scroll view. Both a swipe
 * and `snapTo` end in `onSettle`, so one move can be reported twice and the caller has to drop
 * repeats.
 */
import { useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';
import type { Snapping, SnappingSetup } from './useSnapping.types';

export function useSnapping({ itemWidth, firstItem, onSettle }: SnappingSetup): Snapping {
  const scrollRef = useRef<ScrollView>(null);
  const firstOffset = useRef({ x: firstItem * itemWidth, y: 0 }).current;

  // Lets `snapTo` reach the newest callback while its own identity changes with `itemWidth` only.
  const settle = useRef(onSettle);
  settle.current = onSettle;
  const snapTo = useCallback(
    (index: number, animated = true) => {
      scrollRef.current?.scrollTo({ x: index * itemWidth, animated });
      // Android reports the end of a swipe only.
      settle.current(index);
    },
    [itemWidth],
  );

  return {
    scrollRef,
    snapTo,
    scrollProps: {
      snapToInterval: itemWidth,
      disableIntervalMomentum: true,
      decelerationRate: 'fast',
      contentOffset: firstOffset,
      onMomentumScrollEnd: ({ nativeEvent }) => onSettle(Math.round(nativeEvent.contentOffset.x / itemWidth)),
    },
  };
}

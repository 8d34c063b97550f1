/*
 * Serves a snapping row in the browser. Every scroll event restarts a short timer, and when it
 * runs out the scroll position is turned into a slide number for `onSettle`; `snapTo` itself
 * reports nothing. Pointer events add dragging with the mouse, and a finished drag goes through
 * `snapTo` and the same timer. The closure variable `drag` links the pointer handlers and holds
 * back reports while a button is down.
 */
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import type { ScrollView, ViewStyle } from 'react-native';
import type { Snapping, SnappingSetup } from './useSnapping.types';

/** A mouse that has moved less than this still clicks. */
const CLICK_SLACK = 6;
const REST_AFTER_MS = 120;

/** The browser snaps a swipe or a wheel by itself. A mouse that drags the slides is served here. */
export function useSnapping({ itemWidth, firstItem, alignment, onSettle }: SnappingSetup): Snapping {
  const scrollRef = useRef<ScrollView>(null);
  const first = useRef({ firstItem, itemWidth }).current;
  // Refreshed on each render, so that the listeners, which are bound once, use the current width
  // and callback.
  const latest = useRef({ itemWidth, onSettle });
  latest.current = { itemWidth, onSettle };

  const snapTo = useCallback(
    (index: number, animated = true) =>
      scrollRef.current?.scrollTo({ x: index * latest.current.itemWidth, animated }),
    [],
  );

  // Runs before the browser paints, so the row doesn't show slide 0 first. `first` never changes,
  // so later values of `firstItem` don't move the row.
  useLayoutEffect(() => {
    if (first.firstItem > 0) snapTo(first.firstItem, false);
  }, [first, snapTo]);

  useEffect(() => {
    const node = scrollRef.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    let drag: { x: number; scrollLeft: number; isMoving: boolean } | null = null;
    let rest: ReturnType<typeof setTimeout>;

    const settle = () => {
      // A mouse that pauses in the middle of a drag for longer than the timer must not report a
      // slide.
      if (drag) return;
      node.style.scrollSnapType = '';
      latest.current.onSettle(Math.round(node.scrollLeft / latest.current.itemWidth));
    };
    const waitForRest = () => {
      clearTimeout(rest);
      rest = setTimeout(settle, REST_AFTER_MS);
    };
    const begin = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return;
      drag = { x: event.clientX, scrollLeft: node.scrollLeft, isMoving: false };
    };
    const move = (event: PointerEvent) => {
      if (!drag) return;
      const distance = drag.x - event.clientX;
      if (!drag.isMoving && Math.abs(distance) < CLICK_SLACK) return;
      drag.isMoving = true;
      // With snapping on, the browser would pull the row back to a slide instead of letting it
      // follow the mouse.
      node.style.scrollSnapType = 'none';
      node.scrollLeft = drag.scrollLeft + distance;
    };
    const end = () => {
      if (!drag) return;
      const { scrollLeft, isMoving } = drag;
      drag = null;
      if (!isMoving) return;
      const width = latest.current.itemWidth;
      // With slides of 300, a drag from 300 to 390 gives moved = 0.3 and floor(0.3 + 0.8) = 1
      // step, so slide 1 leads to slide 2. A drag to 330 gives 0.1 and no step, and the row
      // returns to slide 1.
      const moved = (node.scrollLeft - scrollLeft) / width;
      // A fifth of a slide is enough to reach the next one.
      const steps = Math.sign(moved) * Math.floor(Math.abs(moved) + 0.8);
      snapTo(Math.round(scrollLeft / width) + steps);
      // Needed where the row already stands at its target: then no scroll event comes to start the
      // timer.
      waitForRest();
      // The click that follows the release would press whatever lies under the mouse. The timeout
      // takes the listener away again if no click came, so that the next real one gets through.
      node.addEventListener('click', stop, { capture: true, once: true });
      setTimeout(() => node.removeEventListener('click', stop, { capture: true }));
    };
    const stop = (event: Event) => {
      event.preventDefault();
      event.stopPropagation();
    };
    const keepPicture = (event: DragEvent) => event.preventDefault();

    node.addEventListener('scroll', waitForRest, { passive: true });
    node.addEventListener('pointerdown', begin);
    node.addEventListener('dragstart', keepPicture);
    // Bound to the window, because a drag goes on when the mouse leaves the row.
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', end);
    window.addEventListener('pointercancel', end);
    return () => {
      clearTimeout(rest);
      node.removeEventListener('scroll', waitForRest);
      node.removeEventListener('pointerdown', begin);
      node.removeEventListener('dragstart', keepPicture);
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', end);
      window.removeEventListener('pointercancel', end);
    };
  }, [snapTo]);

  return {
    scrollRef,
    snapTo,
    scrollProps: { style: { scrollSnapType: 'x mandatory' } as ViewStyle },
    slideStyle: { scrollSnapAlign: alignment, scrollSnapStop: 'always' } as ViewStyle,
  };
}

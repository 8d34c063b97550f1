import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useOpenPage } from '../../utils/waiting/useOpenPage';

export type PressHandler = (event: GestureResponderEvent) => unknown;

const PRESS_DEBOUNCE = 200;

/**
 * Makes one press of a burst: the handler given last runs 200 ms after the last press. It runs even when the
 * control has left the screen by then, so that no press is lost, but not once its page has closed: whoever leaves a
 * page right after a press wants nothing more of it.
 */
export function useTrailingPress(onPress: PressHandler | undefined): PressHandler {
  const latest = useRef(onPress);
  latest.current = onPress;

  const isPageOpen = useOpenPage();

  const [press] = useState(() => makeTrailing(latest, isPageOpen));
  return press;
}

/** How often a guest has pressed to leave a page. */
let leavings = 0;

/** For the way back from a page: it takes its 200 ms too, and drops what was pressed on the page right before it. */
export function useLeavingPress(onPress: PressHandler): PressHandler {
  const press = useTrailingPress(onPress);
  return (event) => {
    leavings += 1;
    press(event);
  };
}

function makeTrailing(
  latest: { readonly current: PressHandler | undefined },
  isPageOpen: () => boolean,
): PressHandler {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (event) => {
    clearTimeout(timer);
    const leavingsBefore = leavings;
    timer = setTimeout(() => {
      if (isPageOpen() && leavings === leavingsBefore) latest.current?.(event);
    }, PRESS_DEBOUNCE);
  };
}

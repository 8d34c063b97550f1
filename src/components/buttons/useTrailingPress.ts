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

function makeTrailing(
  latest: { readonly current: PressHandler | undefined },
  isPageOpen: () => boolean,
): PressHandler {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (event) => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (isPageOpen()) latest.current?.(event);
    }, PRESS_DEBOUNCE);
  };
}

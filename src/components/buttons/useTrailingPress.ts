import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

export type PressHandler = (event: GestureResponderEvent) => unknown;

const PRESS_DEBOUNCE = 200;

/**
 * Makes one press of a burst: the handler given last runs 200 ms after the last press. It runs even when the
 * control has left the screen by then, so that no press is lost.
 */
export function useTrailingPress(onPress: PressHandler | undefined): PressHandler {
  const latest = useRef(onPress);
  latest.current = onPress;

  const [press] = useState(() => makeTrailing(latest));
  return press;
}

function makeTrailing(latest: { readonly current: PressHandler | undefined }): PressHandler {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (event) => {
    clearTimeout(timer);
    timer = setTimeout(() => latest.current?.(event), PRESS_DEBOUNCE);
  };
}

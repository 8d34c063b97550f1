import { useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

const SILENCE = 150;

/** Browsers only tell that a page scrolls: it rests once they fall silent. */
export function useScrollRest(onScroll: ScrollViewProps['onScroll'], onRest?: () => void): ScrollViewProps {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  if (!onRest) return { onScroll };
  return {
    onScroll: (event) => {
      onScroll?.(event);
      clearTimeout(timer.current);
      timer.current = setTimeout(onRest, SILENCE);
    },
  };
}

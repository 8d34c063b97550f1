import { useRef, useState } from 'react';
import type { LayoutRectangle } from 'react-native';

/** Gives all cards of a row the height of the tallest, once each of them has reported its own. */
export function useCommonHeight(cardCount: number) {
  const reports = useRef({ count: 0, tallest: 0 });
  const [height, setHeight] = useState<number>();

  const reportHeight = (layout: LayoutRectangle) => {
    const { count, tallest } = reports.current;
    reports.current = { count: count + 1, tallest: Math.max(tallest, layout.height) };
    if (reports.current.count >= cardCount) setHeight(reports.current.tallest);
  };
  return { height, reportHeight };
}

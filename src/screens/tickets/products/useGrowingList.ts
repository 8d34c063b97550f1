import { useEffect, useRef, useState } from 'react';

const STEP = 8;
const PAUSE = 3000;

/** A long list is drawn in steps: some more a while after each scroll. */
export function useGrowingList<Item>(items: Item[]) {
  const [limit, setLimit] = useState(STEP);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const grow = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setLimit((present) => present + STEP), PAUSE);
  };

  return { shown: items.slice(0, limit), hasMore: items.length > limit, grow };
}

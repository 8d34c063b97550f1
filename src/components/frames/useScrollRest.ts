import type { ScrollViewProps } from 'react-native';

/** Tells when a page that was scrolled has come to rest. */
export const useScrollRest = (
  onScroll: ScrollViewProps['onScroll'],
  onRest?: () => void,
): ScrollViewProps => ({
  onScroll,
  onMomentumScrollEnd: () => onRest?.(),
});

import type { ScrollViewProps } from 'react-native';

/** Tells when a page that was scrolled has come to rest. */
export const useScrollRest = (
  onScroll: ScrollViewProps['onScroll'],
  onRest?: () => void,
): ScrollViewProps => ({
  onScroll,
  // On iOS nothing more comes of a drag that ends without gliding on. Android doesn't tell where it leads.
  onScrollEndDrag: ({ nativeEvent: { contentOffset, targetContentOffset } }) => {
    if (targetContentOffset?.y === contentOffset.y) onRest?.();
  },
  onMomentumScrollEnd: () => onRest?.(),
});

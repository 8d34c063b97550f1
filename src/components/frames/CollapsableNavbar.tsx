/*
 * Lays a header over a scroll view and pads the content by the header's height, so that nothing
 * starts beneath it. The header reports its drawn height through `onLayout`; that height sets both
 * the padding and how far the header travels when it hides. `useHeaderOffset` owns the animated
 * values: scroll events feed them, and the header's transform reads them. Collapsing starts only
 * after the slide-in has finished, and the handle's `showHeader` undoes it without moving the
 * page.
 */
import {
  type ComponentType,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useState,
} from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colorPalette } from '../../theme/styleTables';
import { AnimationTimings } from '../carousels/animationTimings';
import { KeyboardRoom } from './KeyboardRoom';
import { useScrollRest } from './useScrollRest';

/** What the frame hands to its header, for its `Animated.View`: the style moves with the page. */
export interface FramedHeaderProps {
  showInitialAnimation?: boolean;
  /**
   * Has to go to an Animated.View, as its transform may hold an animated value that a plain View
   * can't take.
   */
  containerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  /**
   * Has to reach the drawn view as well. Without it the frame knows only `headerHeight`, and a
   * taller header covers the top of the content.
   */
  onLayout?: ViewProps['onLayout'];
}

export interface CollapsableNavbarHandle {
  /** Brings a hidden header back at once. */
  showHeader: () => void;
}

export interface CollapsableNavbarProps<HeaderProps> {
  headerElm?: ComponentType<HeaderProps & FramedHeaderProps>;
  headerProps?: HeaderProps & { homePage?: boolean };
  /** The height kept free for the header above the content; more when large text needs it. */
  headerHeight?: number;
  showInitialAnimation?: boolean;
  /** Whether the header may hide while the page scrolls down. */
  canShowPeekaboo?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  scrollContainerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  onMomentumScrollEnd?: () => void;
  children?: ReactNode;
  ref?: Ref<CollapsableNavbarHandle>;
}

/**
 * One choice for the slide and the scroll, because both end up in the same transform: a value that
 * has moved to the native driver can't be animated from JavaScript any more.
 */
const useNativeDriver = Platform.OS !== 'web';

/** A header over a scrolling page. It hides while the page scrolls down and returns with any scroll up. */
export function CollapsableNavbar<HeaderProps extends object>({
  headerElm: Header,
  headerProps,
  headerHeight = 86,
  showInitialAnimation = false,
  canShowPeekaboo = true,
  containerStyle,
  scrollContainerStyle,
  scrollEnabled = true,
  onMomentumScrollEnd,
  children,
  ref,
}: CollapsableNavbarProps<HeaderProps>) {
  const insets = useSafeAreaInsets();
  const [drawnHeight, setDrawnHeight] = useState(0);
  // With a top inset of 47 and the default 86 this is 133; a header drawn 150 high raises it to
  // 150. Before the first layout the drawn height is 0 and the sum decides.
  const room = Math.max(insets.top + headerHeight, drawnHeight);
  const hiddenAt = room + 15;
  const { offset, canDoHeaderCollapse, followScroll, showHeader } = useHeaderOffset(
    hiddenAt,
    showInitialAnimation,
    canShowPeekaboo,
  );
  // Renewed after each drawing, because `showHeader` has to use the current `hiddenAt`.
  useImperativeHandle(ref, () => ({ showHeader }));
  const scrollHandlers = useScrollRest(canDoHeaderCollapse ? followScroll : undefined, onMomentumScrollEnd);

  return (
    <KeyboardRoom style={[styles.frame, containerStyle]}>
      {Header && (
        <Header
          {...(headerProps as HeaderProps)}
          showInitialAnimation={showInitialAnimation}
          onLayout={({ nativeEvent }) => setDrawnHeight(nativeEvent.layout.height)}
          containerStyle={[
            styles.header,
            { minHeight: insets.top + headerHeight, paddingTop: insets.top },
            headerProps?.homePage && styles.transparent,
            showInitialAnimation && { transform: [{ translateY: offset }] },
          ]}
        />
      )}
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        removeClippedSubviews={false}
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={1}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        {...scrollHandlers}
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingTop: room }, scrollContainerStyle]}
      >
        {children}
        <View style={{ height: insets.bottom }} />
      </Animated.ScrollView>
    </KeyboardRoom>
  );
}

/** The header's way: it slides in first, and only then follows the page. */
function useHeaderOffset(hiddenAt: number, showInitialAnimation: boolean, canShowPeekaboo: boolean) {
  const [slide] = useState(() => new Animated.Value(-40));
  const [scrolled] = useState(() => new Animated.Value(0));
  // The total stands beside the animated value, since `setValue` needs the full sum and an
  // Animated.Value offers no direct way to read it.
  const [returned] = useState(() => ({ value: new Animated.Value(0), total: 0 }));
  // `diffClamp` adds up changes and not positions. With `hiddenAt` 148, scrolling to 500 stops at
  // 148 and moves the header by -148; going back to 450 leaves 98, so it shows again far from the
  // top. Its limits are fixed when it is made, hence a new one for each `hiddenAt`, while the memo
  // keeps the sum across other redraws.
  const collapse = useMemo(
    () => Animated.multiply(Animated.diffClamp(Animated.subtract(scrolled, returned.value), 0, hiddenAt), -1),
    [scrolled, returned, hiddenAt],
  );
  const [followScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver }),
  );
  // Stays false without `showInitialAnimation`, and such a header stays in place whatever
  // `canShowPeekaboo` says.
  const [hasSlidIn, setHasSlidIn] = useState(false);

  useEffect(() => {
    if (!showInitialAnimation) return;
    const slideIn = Animated.timing(slide, {
      toValue: 0,
      duration: AnimationTimings.HEADER_SLIDE_DOWN_ANIMATION_DURATION,
      delay: AnimationTimings.HEADER_ANIMATION_DELAY,
      useNativeDriver,
    });
    // A stopped slide reports `finished` as false, so leaving the page early sets no state.
    slideIn.start(({ finished }) => finished && setHasSlidIn(true));
    return () => slideIn.stop();
  }, [showInitialAnimation, slide]);

  return {
    offset: hasSlidIn ? collapse : slide,
    canDoHeaderCollapse: hasSlidIn && canShowPeekaboo,
    followScroll,
    // As if the page had scrolled up by a header's height: the next real scroll goes on from there.
    showHeader: () => {
      // Adds up, because setting the same number again would change nothing. At scroll 500 with
      // 148 hidden, the difference drops to 352 and the clamp to 0; scrolling on to 510 hides 10.
      returned.total += hiddenAt;
      returned.value.setValue(returned.total);
    },
  };
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', backgroundColor: colorPalette.valmoraWhite },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    justifyContent: 'center',
    backgroundColor: colorPalette.valmoraWhite,
  },
  transparent: { backgroundColor: 'transparent' },
  scroll: { flex: 1 },
  content: { flexGrow: 1, backgroundColor: colorPalette.valmoraWhite },
});

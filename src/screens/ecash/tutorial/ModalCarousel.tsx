/*
 * Shows a list of pages in a dialog, to be turned by swiping or with two arrows, with a dot for
 * each page. The card's page index drives the arrows, the dots, the close button and which page a
 * screen reader can reach. Swipes report their page to that index, while arrows move both the
 * carousel and the index. The card exists only while the modal is visible, so its index and
 * measured height start again at each opening.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { SnapCarousel, type SnapCarouselHandle } from '../../../components/carousels/SnapCarousel';
import { FrameModal } from '../../../components/dialogs/FrameModal';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface ModalCarouselProps {
  visible: boolean;
  /**
   * Closing is up to the parent: it has to set visible to false, as nothing in here hides the
   * card.
   */
  onClosePressed: () => void;
  /**
   * Pages are keyed by their position, so the list should keep its order while the card is open.
   */
  carouselItems: ReactNode[];
  /**
   * Applied after the card's own style and width, so it can override both.
   */
  style?: StyleProp<ViewStyle>;
  /** Whoever opens it reads all pages. */
  closeOnLastPageOnly?: boolean;
}

/** Pages to go through on a card over the screen. Only its button closes it. */
export function ModalCarousel({ visible, ...card }: ModalCarouselProps) {
  return (
    <FrameModal visible={visible}>
      {/* Drawn anew each time, so that it begins at its first page. */}
      {visible && <Card {...card} />}
    </FrameModal>
  );
}

function Card({
  onClosePressed,
  carouselItems,
  style,
  closeOnLastPageOnly = false,
}: Omit<ModalCarouselProps, 'visible'>) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Nine tenths of the frame, in whole units: a frame of 375 gives 337.5, rounded to 338. Item and
  // slider share this width, so one page fills the card and its neighbours stay out of sight.
  const width = Math.round(0.9 * useFrameWidth());
  const carousel = useRef<SnapCarouselHandle>(null);
  const [current, setCurrent] = useState(0);
  // The slides need a height in numbers, which is known only after layout. They are 0 high until
  // onLayout measures the area around the carousel.
  const [height, setHeight] = useState(0);
  // There must be at least one page: an empty list gives -1, which the index, starting at 0, never
  // meets.
  const last = carouselItems.length - 1;
  // Doesn't check the range itself. It relies on the arrows being disabled at the ends: with four
  // pages, back is off at 0 and next is off at 3.
  const turnTo = (page: number) => {
    carousel.current?.snapToItem(page);
    setCurrent(page);
  };

  // With closeOnLastPageOnly the button is left out before the last page, but its area stays, so
  // the pages don't change height when it appears. The button is filled in that case and outlined
  // otherwise.
  return (
    <View style={styles.backdrop}>
      <View role="dialog" aria-modal style={[styles.card, { width }, style]}>
        <View
          style={styles.pages}
          onLayout={({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)}
        >
          <SnapCarousel
            ref={carousel}
            itemWidth={width}
            sliderWidth={width}
            onSnapToItem={setCurrent}
            slides={carouselItems.map((page, index) => (
              <View key={index} aria-hidden={index !== current} style={{ height }}>
                {page}
              </View>
            ))}
          />
        </View>
        <View style={styles.pagination}>
          <Arrow
            label={t('org.back_text')}
            isBack
            isHidden={current === 0}
            onPress={() => turnTo(current - 1)}
          />
          <View style={styles.dots}>
            {carouselItems.map((_, index) => (
              <View
                key={index}
                style={[
                  styles.dot,
                  (index === 0 || index === last) && styles.endDot,
                  index === current && styles.currentDot,
                ]}
              />
            ))}
          </View>
          <Arrow
            label={t('button.next_text')}
            isHidden={current === last}
            onPress={() => turnTo(current + 1)}
          />
        </View>
        <View style={styles.closeArea}>
          {(!closeOnLastPageOnly || current === last) && (
            <ActionButtonV2
              outline={!closeOnLastPageOnly}
              buttonText={t('ecash.prompt.closeLabel')}
              onPress={onClosePressed}
              hitSlop={FIVE_ABOVE_AND_BELOW}
              buttonStyle={styles.close}
            />
          )}
        </View>
      </View>
    </View>
  );
}

interface ArrowProps {
  label: string;
  isBack?: boolean;
  isHidden: boolean;
  onPress: () => void;
}

/**
 * A hidden arrow is made transparent and not removed: it keeps its 40 units of width, so the dots
 * stay in the middle of the row. Being invisible doesn't stop touches, hence the disabling as
 * well, and aria-hidden keeps it from screen readers. The back arrow is the same picture, mirrored
 * with its button.
 */
function Arrow({ label, isBack = false, isHidden, onPress }: ArrowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      aria-hidden={isHidden}
      disabled={isHidden}
      hitSlop={4}
      onPress={onPress}
      style={[styles.arrow, isBack && styles.mirrored, isHidden && styles.hidden]}
    >
      <Image source={Images.rightArrowWhite} resizeMode="contain" style={styles.arrowImage} />
    </TouchableOpacity>
  );
}

/**
 * Makes the close button, 35 high, answer to touches over a height of 45.
 */
const FIVE_ABOVE_AND_BELOW = { top: 5, bottom: 5 };

/**
 * Pages, pagination and close area share the card's height as 8 to 1 to 1, until the minimum
 * heights of the last two take more on a small screen. The dot styles build on one another: the
 * end size and the current colour must be applied after the plain dot.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.75)',
    },
    card: { height: '60%', overflow: 'hidden', borderRadius: 15, backgroundColor: color.white },
    pages: { flex: 8 },
    pagination: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
      paddingHorizontal: spacing.double,
    },
    dots: { flexDirection: 'row', alignItems: 'center', gap: spacing.single },
    dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: color.lightGrey },
    endDot: { width: 6, height: 6 },
    currentDot: { backgroundColor: color.mediumGrey },
    arrow: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 40,
      height: 40,
      borderRadius: 20,
      backgroundColor: color.primary,
    },
    mirrored: { transform: [{ scaleX: -1 }] },
    hidden: { opacity: 0 },
    arrowImage: { width: 16, height: 16 },
    closeArea: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 50 },
    close: { minHeight: 35, height: 35, marginVertical: 0, paddingVertical: 0 },
  });

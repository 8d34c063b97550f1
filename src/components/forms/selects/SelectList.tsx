/*
 * Opens a modal with a list placed beside the button that was measured, and a full-size layer
 * behind it that closes it. It works with row indexes alone; what a row shows, whether it is
 * closed and what a pick means come from the caller's functions. On each render the place is
 * worked out first, because its height limits how far down the list may begin.
 */
import { type ReactNode, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import {
  FlatList,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { FrameModal } from '../../dialogs/FrameModal';
import { useFrameWidth } from '../../frames/useFrameWidth';
import { listbox } from './listbox';

/** Where the button stands in the window. */
export interface Anchor {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface SelectListProps {
  anchor: Anchor;
  count: number;
  /**
   * Below 0 while nothing is chosen; `firstRow` then decides the start.
   */
  chosenIndex: number;
  /** The row that the list begins with while nothing is chosen. Needs rows of one line. */
  firstRow?: number;
  /**
   * Gives all rows one fixed height, which lets the list open at a given row. Otherwise that
   * height is only a minimum and the list opens at its top.
   */
  hasEvenRows: boolean;
  chosenRowStyle?: StyleProp<ViewStyle>;
  renderRow: (index: number) => ReactNode;
  isClosed: (index: number) => boolean;
  /**
   * Doesn't close the list by itself; the caller has to stop rendering it.
   */
  onPick: (index: number) => void;
  onClose: () => void;
}

const ROW_HEIGHT = 44;
/**
 * Makes 286 points, so at normal font size a longer list shows half of its seventh row.
 */
const MAX_HEIGHT = 6.5 * ROW_HEIGHT;
const MIN_WIDTH = 220;
const MARGIN = 8;

/** The open list of a select control, under its button or above it, where there is more room. */
export function SelectList({
  anchor,
  count,
  chosenIndex,
  firstRow = 0,
  hasEvenRows,
  chosenRowStyle,
  renderRow,
  isClosed,
  onPick,
  onClose,
}: SelectListProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const window = useWindowDimensions();
  const frameWidth = useFrameWidth();
  const indexes = useMemo(() => Array.from({ length: count }, (_, index) => index), [count]);

  const place = placeList(anchor, window, frameWidth);
  // Grows with the system font but never shrinks: a scale of 1.5 gives 66, one of 0.85 still 44.
  const rowHeight = ROW_HEIGHT * Math.max(1, window.fontScale);
  // No list scrolls further than to its last row: beginning beyond that, it would open half empty.
  const furthestStart = Math.max(0, count - place.maxHeight / rowHeight);
  // With 20 rows of 44 and the full 286 points, the furthest start is 13.5; a chosen row 18
  // therefore begins there, with the last row at the lower edge.
  const start = Math.min(Math.max(0, chosenIndex < 0 ? firstRow : chosenIndex), furthestStart);
  // Lets the list jump to a row without measuring those before it. Correct only while each row is
  // exactly `rowHeight` high.
  const layout = (_: unknown, index: number) => ({ index, length: rowHeight, offset: index * rowHeight });

  // The closing layer has to come before the list, so that the list lies on top and gets its own
  // touches.
  return (
    <FrameModal visible animationType="none" onRequestClose={onClose}>
      <View
        {...(Platform.OS === 'ios' && {
          // VoiceOver has no way back, and its tap would land in the middle, where the list may stand.
          accessible: true,
          accessibilityRole: 'button',
          accessibilityLabel: t('button.close_text'),
          onAccessibilityTap: onClose,
        })}
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
      />
      <View {...listbox(t('select_text'))} style={[styles.list, place]}>
        <FlatList
          data={indexes}
          keyExtractor={String}
          keyboardShouldPersistTaps="always"
          getItemLayout={hasEvenRows ? layout : undefined}
          initialScrollIndex={hasEvenRows ? start : undefined}
          renderItem={({ item: index }) => (
            <Pressable
              role="option"
              aria-selected={index === chosenIndex}
              aria-disabled={isClosed(index)}
              disabled={isClosed(index)}
              onPress={() => onPick(index)}
              style={({ pressed }) => [
                styles.row,
                hasEvenRows ? { height: rowHeight } : { minHeight: rowHeight },
                pressed && styles.pressed,
                index === chosenIndex && chosenRowStyle,
              ]}
            >
              <View style={isClosed(index) && styles.closed}>{renderRow(index)}</View>
            </Pressable>
          )}
        />
      </View>
    </FrameModal>
  );
}

/**
 * Turns window coordinates into a position inside a frame that is centred in the window.
 */
export function placeList(anchor: Anchor, window: { width: number; height: number }, frameWidth: number) {
  const frameLeft = (window.width - frameWidth) / 2;
  // The frame has the last word: one of 200 points gives 184, although the minimum is 220.
  const width = Math.min(Math.max(anchor.width, MIN_WIDTH), frameWidth - 2 * MARGIN);
  // A list that is wider than its button stands flush with it on one side.
  const flushLeft = anchor.x - frameLeft;
  // In a frame of 400, a button of 80 at 300 would push a list of 220 to 520, past 392. It moves
  // to 160 instead, and both end at 380.
  const fits = flushLeft + width <= frameWidth - MARGIN;
  const left = Math.max(MARGIN, fits ? flushLeft : flushLeft + anchor.width - width);

  const bottom = anchor.y + anchor.height;
  const roomBelow = window.height - bottom - 2 * MARGIN;
  const roomAbove = anchor.y - 2 * MARGIN;
  // Below wins if the full height fits there or if there is at least as much room as above. In a
  // window of 800, a button from 600 to 632 leaves 152 below and 584 above, so the list goes
  // above. It is then fixed by its `bottom`, which keeps a short list next to the button.
  return roomBelow >= Math.min(MAX_HEIGHT, roomAbove)
    ? { width, left, top: bottom + MARGIN / 2, maxHeight: Math.min(MAX_HEIGHT, roomBelow) }
    : {
        width,
        left,
        bottom: window.height - anchor.y + MARGIN / 2,
        maxHeight: Math.min(MAX_HEIGHT, roomAbove),
      };
}

/**
 * `overflow` clips the rows to the round corners. `closed` fades a row's content, not its dividing
 * line.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    list: {
      position: 'absolute',
      overflow: 'hidden',
      borderRadius: 12,
      backgroundColor: color.background,
      ...SHADOWS.card,
    },
    row: {
      justifyContent: 'center',
      paddingHorizontal: spacing.double,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: color.lightGrey,
    },
    closed: { opacity: 0.2 },
    pressed: { backgroundColor: color.lightGrey },
  });

/*
 * Explains something in a bubble that opens next to the button it belongs to. A press measures
 * where the button stands in the window, and the result becomes the anchor from which arrow and
 * bubble are placed inside a modal. The anchor doubles as the open state: clearing it closes the
 * bubble.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { RoundSymbolButton } from '../buttons/RoundSymbolButton';
import { useFrameWidth } from '../frames/useFrameWidth';
import { FrameModal } from './FrameModal';

interface InfoPopoverProps {
  /** What the round button tells about. */
  label?: string;
  /** Draws another button in its place. */
  renderButton?: (open: () => void) => ReactNode;
  children: ReactNode;
}

/**
 * Side of the arrow's square and also the gap between the button and the bubble's edge.
 */
const ARROW = 14;

/** A button, a round "!" by default, that explains something in a bubble beside it. A touch anywhere closes the bubble. */
export function InfoPopover({ label, renderButton, children }: InfoPopoverProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const button = useRef<View>(null);
  // The middle of the arrow, counted from the column's left edge and the window's top; undefined
  // while closed. Each opening measures it anew.
  const [anchor, setAnchor] = useState<{ x: number; y: number; isAbove: boolean }>();
  const frameWidth = useFrameWidth();
  const page = useWindowDimensions();
  // The modal's content is as wide as the column and centred, whereas measuring counts from the
  // window's edge, so this offset has to come off x.
  const columnLeft = (page.width - frameWidth) / 2;
  const close = () => setAnchor(undefined);
  const open = () =>
    button.current?.measureInWindow((x, y, width, height) => {
      // Near the foot of the page there is room above only.
      const isAbove = y > page.height / 2;
      // In a window of 800 by 800 with a column of 400, a button 24 wide and high at x 500, y 100
      // gives x = 500 - 200 + 12 = 312 and y = 100 + 24 + 14 = 138, below it. At y 600 the anchor
      // is 586, and the bubble gets `bottom` 214 so that it grows upwards.
      setAnchor({
        x: x - columnLeft + width / 2,
        y: isAbove ? y - ARROW : y + height + ARROW,
        isAbove,
      });
    });

  // `collapsable={false}` keeps the wrapper a native view; Android may otherwise flatten it away
  // and leave nothing to measure.
  return (
    <View ref={button} collapsable={false}>
      {renderButton?.(open) ?? <RoundSymbolButton symbol="!" aria-label={label} onPress={open} />}
      {anchor && (
        <FrameModal visible onRequestClose={close}>
          <Pressable
            aria-label={t('button.close_text')}
            onPress={close}
            // VoiceOver's tap lands in the middle, where the bubble may stand.
            onAccessibilityTap={close}
            style={StyleSheet.absoluteFill}
          />
          <View style={[styles.arrow, { top: anchor.y - ARROW / 2, left: anchor.x - ARROW / 2 }]} />
          <View
            role="tooltip"
            style={[styles.bubble, anchor.isAbove ? { bottom: page.height - anchor.y } : { top: anchor.y }]}
          >
            {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
          </View>
        </FrameModal>
      )}
    </View>
  );
}

/**
 * The arrow is a square turned by 45 degrees and centred on the bubble's edge: one half sticks out
 * towards the button, the other merges with the bubble, so both need the same colour.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    arrow: {
      position: 'absolute',
      width: ARROW,
      height: ARROW,
      transform: [{ rotate: '45deg' }],
      backgroundColor: color.warning,
    },
    bubble: {
      position: 'absolute',
      left: spacing.double,
      right: spacing.double,
      padding: spacing.double,
      borderRadius: 8,
      backgroundColor: color.warning,
      boxShadow: '0px 4px 16px rgba(0, 0, 0, 0.25)',
    },
    text: fonts.smallRegular,
  });

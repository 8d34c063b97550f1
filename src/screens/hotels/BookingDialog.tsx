/*
 * Lays a card over a backdrop in a modal, with content that scrolls and a row of buttons below it.
 * It has no open or closed state: it is visible for as long as it is mounted, so the caller opens
 * and closes it by rendering it or not.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FrameModal } from '../../components/FrameModal';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface BookingDialogProps {
  /** The phone's back button and Escape cancel. */
  onCancel: () => void;
  children: ReactNode;
  /**
   * Kept out of the scrolling part, so they stay in reach however long the content is.
   */
  buttons: ReactNode;
}

/** What a guest has to settle before a room can be booked. */
export function BookingDialog({ onCancel, children, buttons }: BookingDialogProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <FrameModal visible onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View role="dialog" aria-modal style={styles.card}>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content} bounces={false}>
            {children}
          </ScrollView>
          <View style={styles.buttons}>{buttons}</View>
        </View>
      </View>
    </FrameModal>
  );
}

/**
 * `maxHeight` holds the card within the backdrop's padding. `flexGrow: 0` undoes the growth a
 * ScrollView has by default, so that short content makes a short card.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.wider,
      backgroundColor: color.backdrop,
    },
    card: {
      width: '86%',
      maxHeight: '100%',
      gap: spacing.wide,
      padding: spacing.wide,
      borderRadius: 20,
      backgroundColor: color.background,
    },
    scroll: { flexGrow: 0 },
    content: { gap: spacing.double },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.double },
  });

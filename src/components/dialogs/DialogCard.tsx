/*
 * Lays a question and its answer buttons on a card in the middle of the page. The content scrolls
 * while the buttons stand outside the scroll area, so they stay in view under a long text. Nothing
 * here closes the card: the caller stops drawing it from the handlers it passes in.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { FrameModal } from './FrameModal';

interface DialogCardProps {
  /** For the phone's back button and Escape; without it only the buttons close the dialog. */
  onCancel?: () => void;
  /**
   * Announced to screen readers; 'alertdialog' is for a message that needs an answer at once.
   */
  role?: 'dialog' | 'alertdialog';
  children: ReactNode;
  buttons: ReactNode;
}

/** A question over the page, with its answers as buttons beneath. */
export function DialogCard({ onCancel, role = 'dialog', children, buttons }: DialogCardProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <FrameModal visible onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View role={role} aria-modal style={styles.card}>
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            {children}
          </ScrollView>
          <View style={styles.buttons}>{buttons}</View>
        </View>
      </View>
    </FrameModal>
  );
}

/**
 * `flexGrow: 0` keeps a short question's card as low as its content. Once the card reaches its
 * `maxHeight`, the scroll area shrinks instead of the buttons, which wrap when a row is too
 * narrow.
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

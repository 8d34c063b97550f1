/*
 * Frames a date field in a card with a cancel and a confirm button. It holds no date itself: the
 * caller passes the field as children, keeps the picked day in its own state and hands it on when
 * `onConfirm` runs. Closing is the caller's work too, since the modal asks to be visible for as
 * long as this is mounted.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { FrameModal } from './FrameModal';

interface DatePickerDialogProps {
  children: ReactNode;
  /**
   * False disables the confirm button alone; cancelling still works. The native wheels leave it
   * out and can be confirmed from the start.
   */
  canConfirm?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** What surrounds a date field: a card with a button for either answer. */
export function DatePickerDialog({
  children,
  canConfirm = true,
  onConfirm,
  onCancel,
}: DatePickerDialogProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <FrameModal visible onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View role="dialog" aria-modal style={styles.card}>
          {children}
          <View style={styles.buttons}>
            <ActionButtonV2
              outline
              buttonText={t('cancel_button_text')}
              onPress={onCancel}
              buttonStyle={styles.button}
            />
            <ActionButtonV2
              buttonText={t('button.confirm_text')}
              disabled={!canConfirm}
              onPress={onConfirm}
              buttonStyle={styles.button}
            />
          </View>
        </View>
      </View>
    </FrameModal>
  );
}

/**
 * `flex: 1` with `minWidth: 0` gives both buttons half the row, however long their labels are.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: { flex: 1, justifyContent: 'center', padding: spacing.wide, backgroundColor: color.backdrop },
    card: { padding: spacing.wide, gap: spacing.single, borderRadius: 25, backgroundColor: color.white },
    buttons: { flexDirection: 'row', gap: spacing.single },
    button: { flex: 1, minWidth: 0 },
  });

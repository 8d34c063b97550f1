/*
 * Draws a dialog of notes with two buttons that stay disabled for its first half second. A timer
 * started on mount sets isSeen, which enables both buttons together; from then on a press goes
 * straight to onCancel or onConfirm. The component keeps no answer, so showing and removing it is
 * up to the parent.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface MyKadReminderProps {
  onCancel: () => void;
  onConfirm: () => void;
}

/** The second press of a double tap on the park would land on a button of the dialog. */
const TIME_TO_SEE = 500;

/**
 * The texts also serve as the React keys of their rows, so each may stand here only once.
 */
const NOTES = ['myKad_reminder_content', 'myKad_reminder_content2', 'myKad_reminder_content3'] as const;

/** Malaysian prices are only for those who show their identity card at the gate. */
export function MyKadReminder({ onCancel, onConfirm }: MyKadReminderProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const [isSeen, setIsSeen] = useState(false);
  // Runs once per mount, so a dialog that is mounted anew waits again. The cleanup stops the timer
  // if the dialog goes away before the 500 ms are over.
  useEffect(() => {
    const timer = setTimeout(() => setIsSeen(true), TIME_TO_SEE);
    return () => clearTimeout(timer);
  }, []);
  // Only the two buttons wait for isSeen; the onCancel given to the card itself doesn't.
  return (
    <DialogCard
      onCancel={onCancel}
      buttons={
        <>
          <ActionButton
            secondary
            medium
            buttonText={t('myob.declineText')}
            disabled={!isSeen}
            onPress={onCancel}
          />
          <ActionButton
            primary
            medium
            buttonText={t('myob.confirmText')}
            disabled={!isSeen}
            onPress={onConfirm}
          />
        </>
      }
    >
      <Text role="heading" style={styles.title}>
        {t('myKad_reminder')}
      </Text>
      {NOTES.map((note) => (
        <View key={note} style={styles.note}>
          <Text style={styles.text}>*</Text>
          <Text style={styles.text}>{t(note)}</Text>
        </View>
      ))}
    </DialogCard>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.largeBold, textAlign: 'center' },
    note: { flexDirection: 'row', gap: spacing.single },
    text: { ...fonts.mediumRegular, flexShrink: 1 },
  });

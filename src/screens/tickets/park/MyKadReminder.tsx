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

const NOTES = ['myKad_reminder_content', 'myKad_reminder_content2', 'myKad_reminder_content3'] as const;

/** Malaysian prices are only for those who show their identity card at the gate. */
export function MyKadReminder({ onCancel, onConfirm }: MyKadReminderProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <DialogCard
      onCancel={onCancel}
      buttons={
        <>
          <ActionButton secondary medium buttonText={t('myob.declineText')} onPress={onCancel} />
          <ActionButton primary medium buttonText={t('myob.confirmText')} onPress={onConfirm} />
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

/*
 * Asks guests to tick that they know they make the bed themselves, with two notes below. The tick
 * belongs to the caller: it comes in as `isAcknowledged`, and a press on the checkbox goes out
 * through `onCheckboxChange`. Once it is set, the confirm button joins the decline button, which
 * is there from the start.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface ModalAcknowledgeMakeYourOwnBedProps {
  isAcknowledged: boolean;
  /**
   * Carries no new value, so the caller has to flip `isAcknowledged` itself.
   */
  onCheckboxChange: () => void;
  /**
   * Shared by the decline button and the card's own way of closing, so both must end the question
   * alike.
   */
  onCancel: () => void;
  /**
   * Can't be pressed before the tick, because its button isn't rendered until then; taking the
   * tick away removes it again.
   */
  onConfirm: () => void;
}

/** Rooms in which guests make the bed can only be booked by those who know it. */
export function ModalAcknowledgeMakeYourOwnBed({
  isAcknowledged,
  onCheckboxChange,
  onCancel,
  onConfirm,
}: ModalAcknowledgeMakeYourOwnBedProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <DialogCard
      onCancel={onCancel}
      buttons={
        <>
          <ActionButton secondary medium buttonText={t('myob.declineText')} onPress={onCancel} />
          {isAcknowledged && (
            <ActionButton primary medium buttonText={t('myob.confirmText')} onPress={onConfirm} />
          )}
        </>
      }
    >
      <CheckboxV2
        large
        right
        checkboxText={t('myob.ack')}
        selected={isAcknowledged}
        onChange={onCheckboxChange}
        textStyle={styles.acknowledgement}
      />
      <View style={styles.notes}>
        <Text style={styles.header}>{t('myob.notes')}</Text>
        <Text style={styles.note}>* {t('myob.note1')}</Text>
        <Text style={styles.note}>* {t('myob.note2')}</Text>
      </View>
    </DialogCard>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    acknowledgement: fonts.mediumRegular,
    notes: { gap: spacing.single },
    header: fonts.smallBold,
    note: fonts.smallRegular,
  });

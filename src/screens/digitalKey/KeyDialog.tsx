/*
 * Puts a close cross above the content of a dialog card and passes the buttons on to that card.
 * The cross and the card's own cancel share one handler, so both ways out behave alike. The caller
 * decides when the dialog is mounted.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { DialogCard } from '../../components/dialogs/DialogCard';
import { Images } from '../../theme/images';

interface KeyDialogProps {
  onClose: () => void;
  children: ReactNode;
  /**
   * Optional, for a dialog that needs no action beyond closing.
   */
  buttons?: ReactNode;
}

/** A dialog of the key's page, with a cross to close it. */
export function KeyDialog({ onClose, children, buttons }: KeyDialogProps) {
  const { t } = useTranslation();
  return (
    <DialogCard onCancel={onClose} buttons={buttons}>
      <Button.IconButton
        spokenLabel={t('button.close_text')}
        iconImage={Images.digitalKey.closeGray}
        iconStyle={styles.icon}
        buttonStyle={styles.close}
        onPress={onClose}
      />
      {children}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  icon: { width: 24, height: 24 },
});

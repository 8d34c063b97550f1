/*
 * Shows a message in an alert dialog with two buttons, one to go on and one to close. It keeps no
 * state: the parent mounts it, receives the presses and takes it away again.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { HtmlContent } from '../../../components/html/HtmlContent';

interface LoginAlertProps {
  message: string;
  /**
   * Puts the loader on the proceed button while a request runs; the close button is not tied to
   * it.
   */
  isBusy?: boolean;
  onProceed: () => void;
  onClose: () => void;
}

/** Asks whether to go on with a sign-in that ends another one. */
export function LoginAlert({ message, isBusy, onProceed, onClose }: LoginAlertProps) {
  const { t } = useTranslation();
  return (
    <DialogCard
      role="alertdialog"
      buttons={
        <>
          <Button.ActionButton
            outline
            isLoading={isBusy}
            buttonText={t('button.confirm_text')}
            onPress={onProceed}
            buttonStyle={styles.button}
          />
          <Button.ActionButton
            buttonText={t('button.close_text')}
            onPress={onClose}
            buttonStyle={styles.button}
          />
        </>
      }
    >
      <HtmlContent html={message} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, minWidth: 0 },
});

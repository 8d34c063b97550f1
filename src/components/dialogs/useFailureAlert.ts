import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { errorHtmlWithHeader, getErrorMessage, isNetworkError } from '../../utils/requests/errorMessage';
import { useAlert } from './AlertProvider';

interface FailureAlertOptions {
  /** Stands in bold above the message. */
  header?: string;
  buttonText?: string;
  onClose?: () => void;
}

/**
 * Gives the function that tells a failure in the app's alert. Hand it what went wrong as it came: an
 * answer without success, or whatever was thrown. Pages of the account use the phone's dialogs instead
 * (`showFailureDialog`, `useLostConnection`), and bookings have `useBookingMessage`.
 *
 *     const showFailure = useFailureAlert();
 *     const answer = await getHotels(stay);
 *     if (!answer.success) showFailure(answer, { onClose: goBack });
 */
export function useFailureAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();

  return useCallback(
    (failure?: unknown, { header, buttonText, onClose }: FailureAlertOptions = {}) => {
      const show = (text: string, title?: string) =>
        showAlert(errorHtmlWithHeader(text, title), buttonText, onClose);

      if (failure instanceof Error && isNetworkError(failure.message)) {
        // The text begins with that word itself.
        return show(t('connectionLost'), header === t('auth.oops_text') ? undefined : header);
      }
      const serverMessage = failure instanceof Error ? '' : getErrorMessage(asAnswer(failure));
      if (serverMessage) return show(serverMessage, header);
      return show(t('auth.went_wrong'), header ?? t('auth.oops_text'));
    },
    [t, showAlert],
  );
}

const asAnswer = (failure: unknown) => (typeof failure === 'object' && failure ? failure : {});

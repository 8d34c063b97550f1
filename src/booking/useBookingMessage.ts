import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../components/dialogs/AlertProvider';
import { systemAlert } from '../platform/systemAlert';
import { errorHtmlWithHeader } from '../utils/requests/errorMessage';

/** A screen shows its messages as dialogs of the phone or as alerts of the app. */
export type MessageLook = 'phone' | 'app';

export type BookingMessage = {
  /** A refusal may come without a reason: a general text stands in for it. */
  text: string;
  /** "Booking" unless another is given. */
  header?: string;
  button?: string;
  onClose?: () => void;
};

export function useBookingMessage(look: MessageLook) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  return useCallback(
    ({ text: reason, header = t('booking_text'), button, onClose }: BookingMessage) => {
      const text = reason || t('auth.went_wrong');
      if (look === 'app') return showAlert(errorHtmlWithHeader(text, header), button, onClose);
      const buttons = [{ text: button ?? t('ok_text'), onPress: onClose }];
      systemAlert(header, text, buttons, { cancelable: false });
    },
    [look, showAlert, t],
  );
}

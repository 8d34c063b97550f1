import i18n from '../../../i18n/i18n';
import { systemAlert } from '../../../platform/systemAlert';
import { failureText, HotelSystemError } from '../../../services/hotelSystem/client';

/** Tells why the hotels' system didn't do something. A page that is useless without the answer gives `retry`. */
export function tellFailure(error: unknown, retry?: () => void) {
  const title = error instanceof HotelSystemError ? error.title : '';
  const buttons = retry && [
    { text: i18n.t('cancel_button_text') },
    { text: i18n.t('retry_text'), onPress: retry },
  ];
  systemAlert(title, failureText(error), buttons, { cancelable: false });
}

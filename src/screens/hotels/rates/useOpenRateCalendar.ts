/*
 * Fetches the nightly prices for a hotel's first listed room and, if they come, puts the calendar
 * on the booking stack with the answer among its params. Otherwise the guest gets a message: the
 * engine's own error, the reason it sent in place of nights, or an offer to retry when the request
 * throws. After the wait, isWanted decides whether this opening may still act, and isOpening lets
 * the screen show a loader meanwhile.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { memberCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { useRetryLater } from '../../../utils/waiting/useRetryLater';
import type { RoomListParams } from '../params';
import { getNightlyRates } from './nightlyRates';

/** Opens the calendar of all rooms of a hotel, with the prices of the first in the list. */
export function useOpenRateCalendar(params: RoomListParams) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginOpening = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const [isOpening, setIsOpening] = useState(false);
  const retryLater = useRetryLater();

  const open = async () => {
    const { roomDetails, roomList } = params;
    const isWanted = beginOpening();
    setIsOpening(true);
    try {
      // Needs at least one room in the list. The request covers whole months: a stay from 10 to 12
      // March asks for all of March. The currency given here takes the place of the default in
      // getNightlyRates.
      const calendarJSON = await answerInFront(() =>
        getNightlyRates(
          roomList[0],
          roomDetails.START_DATE,
          roomDetails.END_DATE,
          memberCurrency(store.getState()),
        ),
      );
      if (!isWanted()) return;
      const { success, result = [] } = calendarJSON;
      if (!isTrue(success)) return showMessage({ text: getErrorMessage(calendarJSON) });
      // Whole months bring many nights, so a single row is not taken for a calendar but looked at
      // as a possible reason.
      if (result.length > 1)
        return addToBookingStack(bookingStep(BOOKING_STACK_NAV.rateCalendarTab, { ...params, calendarJSON }));
      // The engine may give the reason in place of the nights.
      const [reason] = result as unknown[];
      const text = typeof reason === 'string' ? reason : t('auth.please_try_again');
      systemAlert(t('booking_text'), text, [{ text: t('ok_text') }]);
    } catch {
      // A failure of an opening that is no longer wanted stays silent.
      if (!isWanted()) return;
      showMessage({ text: t('auth.went_wrong'), button: t('retry_text'), onClose: retryLater(open) });
    } finally {
      // Runs after the returns above as well. An opening that is no longer wanted leaves the flag
      // alone, since a newer one may still need it.
      if (isWanted()) setIsOpening(false);
    }
  };

  return { isOpening, open };
}

/*
 * Reports a refused or cancelled payment, then decides whether the guest keeps the room. A
 * cancellation or the third failure releases it and leads back to the guests; earlier failures
 * leave the guest on the page to try again. If the posting is rejected, the guest is led back at
 * once, and the failure isn't counted.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type PaymentResultStatus, POST_PAYMENT_TYPE } from '../../../constants/checkinCodes';
import type { PaymentResult } from '../../../platform/payment/paymentGateway';
import { failureText } from '../../../services/hotelSystem/client';
import {
  type CheckinCharge,
  POST_FIT_ADV_PAYMENT_WITH_ROOM_REQ,
  UPDATE_TRANSACTION_RECORD,
} from '../../../services/hotelSystem/payment';
import { UNASSIGN_ROOM } from '../../../services/hotelSystem/rooms';
import type { CheckinReservation } from '../../../store/checkinRecords';
import { store } from '../../../store/store';
import type { Flow } from './useFlow';

interface FailedPayment {
  goBackToGuests: () => void;
  track: (event: string) => void;
}

const MOST_FAILURES = 3;

/** Tells the hotels' system of a payment that came to nothing, and lets the guest try again, but not for ever. */
export function useFailedPayment({ step, tell, ask }: Flow, { goBackToGuests, track }: FailedPayment) {
  const { t } = useTranslation();
  const failures = useRef(0);

  // The room is given back before the guest is told. If that fails, the error ends the row of
  // steps, and the guest stays on this page.
  const releaseRoom = async (reservation: CheckinReservation, title: string, text: string) => {
    const { reservationNoList } = store.getState().checkin;
    await step(UNASSIGN_ROOM(store.dispatch, { ...reservation, reservationNoList }));
    await tell(text, title);
    goBackToGuests();
  };

  return async (charge: CheckinCharge, result: PaymentResult, status: PaymentResultStatus) => {
    const { reservation, paymentModeCode } = charge;
    // Both reports go out together, and neither stops the other by failing. For points the first
    // entry is `false`, which settles as fulfilled, so no complaint about the record follows.
    const [update, posting] = await step(
      Promise.allSettled([
        // The record is about the gateway's payments.
        paymentModeCode !== POST_PAYMENT_TYPE.VP && UPDATE_TRANSACTION_RECORD(reservation, status),
        POST_FIT_ADV_PAYMENT_WITH_ROOM_REQ(charge, result, status),
      ]),
    );
    if (posting.status === 'rejected') {
      await ask('', failureText(posting.reason), [{ text: t('retry_text'), answer: undefined }]);
      return goBackToGuests();
    }
    if (update.status === 'rejected') await tell(failureText(update.reason));
    if (status === 'PAYMENT_CANCELLED')
      return releaseRoom(reservation, t('err_check_in_payment3'), t('err_check_in_payment4'));
    // Failures 1 and 2 fall through to the message below, and the third reaches the limit. The
    // count lasts as long as the page's hook, and cancellations never get here.
    failures.current += 1;
    if (failures.current >= MOST_FAILURES) {
      track('Digital Key Payment Failed 3 times');
      return releaseRoom(reservation, t('err_check_in_payment1'), t('err_check_in_payment2'));
    }
    if (result.error) await tell(result.error, t('err_check_in_payment_failed'));
  };
}

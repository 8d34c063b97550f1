import type { TFunction } from 'i18next';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { CredentialCache } from '../../../services/credentialCache';
import { renewEngineSession } from '../../../services/engine/engineSession';
import { forgetTrips } from '../../../services/myTrips';
import { store } from '../../../store/store';
import { NO_REFERENCE } from '../params';

/* The pages that take the cart's place once a payment was made, has failed or is still being processed. */

/** How long the hotels' own system may take to learn of a booking. */
const HOTEL_DELAY = 10 * 60_000;

export function goToConfirm(refNo: string) {
  renewEngineSession(store.dispatch);
  forgetTrips(store.dispatch);
  void CredentialCache.setAfterPaymentDelay(String(new Date(Date.now() + HOTEL_DELAY)));
  resetBookingStack(bookingStep(BOOKING_STACK_NAV.BookingConfirmationTab, { refNo }));
}

export function goToFailed(params: {
  refNo: string;
  errorTab: string;
  errorTitle: string;
  errorMsg: string;
}) {
  renewEngineSession(store.dispatch);
  forgetTrips(store.dispatch);
  resetBookingStack(bookingStep(BOOKING_STACK_NAV.BookingFailedTab, params));
}

export const pendingTexts = (t: TFunction, refNo: string) => ({
  refNo,
  errorTab: t('acknowledgement_text'),
  errorTitle: t('purchase_pending_text'),
  errorMsg: t('booking_pending_text'),
});

export const unclearTexts = (t: TFunction, refNo: string) => ({
  refNo,
  errorTab: t('acknowledgement_text'),
  errorTitle: t('purchase_unclear_text'),
  errorMsg: t('booking_unclear_text'),
});

/** `error` is the gateway's own text. */
export const failedTexts = (t: TFunction, error: string) => ({
  refNo: NO_REFERENCE,
  errorTab: t('bookingfailed_text'),
  errorTitle: t('purchase_unsuccessful_text'),
  errorMsg: error.includes('Cancel')
    ? t('booking_cancel_text')
    : [error, t('booking_failed_text')].filter(Boolean).join(': '),
});

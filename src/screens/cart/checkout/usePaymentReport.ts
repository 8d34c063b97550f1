import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { hasBooking } from '../../../services/myTrips';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { failedTexts, goToFailed, pendingTexts, unclearTexts } from '../result/resultPages';
import { type Booking, type Order, pendingReport, reportPayment, type StatusReport } from './payment';

/** A cart for which the engine has given out a reference. */
export type PendingCart = {
  order: Order;
  booking: Booking;
  /** Once the guest knows how the payment ended. */
  forgetPayment: () => Promise<void>;
};
export type PaymentReports = {
  reportPayment: (cart: PendingCart, report: StatusReport) => Promise<void>;
  /** For a payment that may have been made or not. */
  findOut: (cart: PendingCart) => Promise<void>;
};

/** Tells the engine how a payment ended, and opens the page that tells the guest. */
export function usePaymentReport(onConfirmed: (refNo: string) => void) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  // A payment made after all overrules an earlier report of the same cart.
  const beginReport = useLatestOnly();
  const [isReporting, setIsReporting] = useState(false);

  const _UpdateBookingStatus: PaymentReports['reportPayment'] = async (cart, report) => {
    const { order, booking } = cart;
    const isCurrent = beginReport();
    setIsReporting(true);
    const outcome = await reportPayment(order, report, isCurrent);
    if (!isCurrent()) return;
    setIsReporting(false);
    if (outcome === 'confirmed' || outcome === 'failed') void cart.forgetPayment();
    if (outcome === 'confirmed') return onConfirmed(booking.refNo);
    if (outcome === 'failed') return goToFailed(failedTexts(t, report.errDesc));
    if (outcome === 'pending') return goToFailed(pendingTexts(t, booking.refNo));
    showMessage({
      text: `${t('updatestatus_failed1')}${report.transid}${t('updatestatus_failed2')}${report.refno}`,
      button: t('ok_text'),
      onClose: () => {
        if (isCurrent()) resetBookingStack(bookingStep(BOOKING_STACK_NAV.calendarTab));
      },
    });
  };

  const findOut = async (cart: PendingCart) => {
    const { order, booking } = cart;
    const isCurrent = beginReport();
    setIsReporting(true);
    void reportPayment(order, pendingReport(booking), isCurrent);
    const isBooked = await hasBooking(booking.refNo).catch(() => false);
    if (!isCurrent()) return;
    setIsReporting(false);
    if (isBooked) {
      void cart.forgetPayment();
      onConfirmed(booking.refNo);
    } else goToFailed(unclearTexts(t, booking.refNo));
  };

  return { isReporting, _UpdateBookingStatus, findOut };
}

import { useEffect, useRef } from 'react';
import i18n from '../../../i18n/i18n';
import { systemAlert } from '../../../platform/systemAlert';
import { notePayment } from '../../../services/hotelSystem/stayPayments';
import type { CheckinReservation } from '../../../store/checkinRecords';
import type { StayPayment } from '../../../store/checkinSlice';
import { store } from '../../../store/store';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';

/**
 * Notes whether a stay is paid. A session that ends takes the page away before it has told of the money, so the guest
 * hears of it over the sign-in page.
 */
export function usePaymentNotes() {
  const noted = useRef<StayPayment>(undefined);
  useEffect(() => {
    const isStillIn = forThisSignIn();
    return () => {
      if (noted.current && !isStillIn()) systemAlert('', i18n.t('stay_payment_signed_out'));
    };
  }, []);

  return (stay: CheckinReservation, payment: StayPayment | undefined) => {
    noted.current = payment;
    notePayment(store.dispatch, stay, payment);
  };
}

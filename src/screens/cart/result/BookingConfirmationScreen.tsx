import { useTranslation } from 'react-i18next';
import { useParams } from '../../../navigation/useParams';
import { BookingResult } from './BookingResult';

export function BookingConfirmationScreen() {
  const { t } = useTranslation();
  const { refNo } = useParams('booking-confirmation-tab');
  return (
    <BookingResult
      name="HotelBookingConfirmationView"
      header={t('booking.receipt_confirmation')}
      refNo={refNo}
      title={t('purchase_successful_text')}
      texts={[t('copy_booking_summary_text'), t('view_bookeditem_text')]}
    />
  );
}

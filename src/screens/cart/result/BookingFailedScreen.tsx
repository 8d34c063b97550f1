import { useParams } from '../../../navigation/useParams';
import { BookingResult } from './BookingResult';
import { NO_REFERENCE } from './resultPages';

/** A payment that failed, was cancelled, or is still being processed. */
export function BookingFailedScreen() {
  const { refNo, errorTab, errorTitle, errorMsg } = useParams('booking-failed-tab');
  return (
    <BookingResult
      name="HotelBookingFailedView"
      header={errorTab}
      refNo={refNo === NO_REFERENCE ? undefined : refNo}
      title={errorTitle}
      texts={[errorMsg]}
    />
  );
}

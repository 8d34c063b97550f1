import { useParams } from '../../../navigation/useParams';
import { NO_REFERENCE } from '../params';
import { BookingResult } from './BookingResult';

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

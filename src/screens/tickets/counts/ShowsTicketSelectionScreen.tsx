/*
 * Passes a show's rates, day and schedule from the route params to TicketCountPage, under a
 * heading with its name, place and date. The order carries a scheduleCode because a show sends one
 * code for the whole order, not one for each rate.
 */
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { formatDateToLongString } from '../../../utils/dates/bookingDates';
import { TICKET_FLOWS } from '../flows';
import { TicketHeading } from '../TicketHeading';
import { TicketCountPage } from './TicketCountPage';

export function ShowsTicketSelectionScreen() {
  const params = useParams('shows-ticket-tab');
  return (
    <TicketCountPage
      flow={TICKET_FLOWS.shows}
      rateRows={params.showrateResult}
      order={{ day: params.selectedDate, scheduleId: params.sschID, scheduleCode: params.sschCode }}
    >
      <TicketHeading
        name={params.header}
        lines={[
          { icon: Images.locationIconGrey, text: params.location },
          { icon: Images.clockIconGrey, text: formatDateToLongString(params.selectedDate) },
        ]}
      />
    </TicketCountPage>
  );
}

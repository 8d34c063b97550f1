/*
 * Lets the guest choose the day and time of a show, then opens the choice of seats. The shared
 * date page handles the choice and loads the rates; its answer is merged with the remaining route
 * params into the next booking step.
 */
import { useState } from 'react';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { readEngineDate } from '../../../utils/dates/bookingDates';
import { TICKET_FLOWS } from '../flows';
import { TicketHeading } from '../TicketHeading';
import { readShowDays } from '../ticketDays';
import { type DayWithRates, TicketDatePage } from './TicketDatePage';

export function ShowsDateSelectionScreen() {
  const { showdateResult, suggestedDay, sid, ...show } = useParams('shows-date-tab');
  // Read once, so that each day stays the same object between renders: useTicketDay compares days
  // by identity to tell a new choice from a repeated one.
  const [days] = useState(() => readShowDays(showdateResult));

  const chooseSeats = ({ day, scheduleId, scheduleCode, time, rates }: DayWithRates) =>
    addToBookingStack(
      bookingStep(BOOKING_STACK_NAV.showsTicketTab, {
        ...show,
        selectedDate: day,
        selectedTime: time,
        sschCode: scheduleCode,
        sschID: scheduleId,
        showrateResult: rates,
      }),
    );

  return (
    <TicketDatePage
      flow={TICKET_FLOWS.shows}
      product={{ tpid: sid, pid: show.productId }}
      days={days}
      startDay={readEngineDate(suggestedDay)?.startOf('day')}
      onNext={chooseSeats}
    >
      <TicketHeading
        name={show.header}
        lines={[
          { icon: Images.locationIconGrey, text: show.location },
          { icon: Images.clockIconGrey, text: show.startDate },
        ]}
      />
    </TicketDatePage>
  );
}

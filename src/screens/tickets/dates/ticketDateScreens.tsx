/*
 * Runs the choice of a day for tickets other than shows and leads on to the screen where their
 * number is chosen. TicketDates splits the route params: some feed the date page, and the rest
 * travel on with the chosen day, schedule id, slot and rates. The screens at the end only bind a
 * flow, a route's params and a target route.
 */
import { type ReactNode, useState } from 'react';
import type { TicketAgeGroupRate } from '../../../api/bookingEngine/ticketRates';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { readEngineDate } from '../../../utils/dates/bookingDates';
import type { TicketScheduleDate, TimeSlot } from '../../../utils/engine/engineRows';
import { TICKET_FLOWS, type TicketFlow } from '../flows';
import type { TicketDateSelectionParams } from '../params';
import { TicketHeading } from '../TicketHeading';
import { readTicketDays } from '../ticketDays';
import { type DayWithRates, TicketDatePage } from './TicketDatePage';

type CountRoute = (typeof BOOKING_STACK_NAV)[
  | 'nightlifesTicketTab'
  | 'transportTicketTab'
  | 'lifestyleTicketTab'
  | 'themeparkticketTab'];

interface TicketDatesProps {
  flow: TicketFlow;
  params: TicketDateSelectionParams;
  /** Where the number of tickets is chosen. */
  next: CountRoute;
  children?: ReactNode;
}

/** The day of any ticket but a show's. */
export function TicketDates({ flow, params, next, children }: TicketDatesProps) {
  // Naming tpList, isAddon and isOutdoorThemePark here keeps them out of product, and so out of
  // the next screen's params. The sid goes on under the name tpId.
  const { tpDate, startdate, sid: tpId, tpList, isAddon, isOutdoorThemePark, ...product } = params;
  const [days] = useState(() => readTicketDays(tpDate));

  // The rates arrive as plain objects from the flow's own request; the cast only names their form
  // and checks nothing at run time.
  const chooseTickets = ({ day, scheduleId, time, rates }: DayWithRates) =>
    addToBookingStack(
      bookingStep(next, {
        ...product,
        tpId,
        START_DATE: day,
        sschId: scheduleId,
        eventTime: time,
        timeSlot: findSlot(tpDate, scheduleId),
        ticketAgeGroup: rates as TicketAgeGroupRate[],
      }),
    );

  return (
    <TicketDatePage
      flow={flow}
      product={{ tpid: tpId, pid: product.productId }}
      days={days}
      startDay={readEngineDate(startdate)?.startOf('day')}
      onNext={chooseTickets}
    >
      <TicketHeading name={product.header} />
      {children}
    </TicketDatePage>
  );
}

/** A day that is sold as a whole has its time and duration itself. */
const findSlot = (dates: TicketScheduleDate[], id: string) =>
  dates
    .flatMap((date): Partial<TimeSlot>[] => {
      // A date without a slot list counts as one slot made of its own fields, so both kinds are
      // searched by the same id. A date with id "7" and no list yields the slot "7"; if it lists
      // "8" and "9", only those two are searched. The result is undefined when no id matches,
      // which timeSlot allows.
      const { 'a:TPSCHID': TPSCHID, 'a:tpschTime': TPSCTIME, 'a:tpschDuration': TPSCDURATION } = date;
      return date['a:TimeSlotList'] ?? [{ TPSCHID, TPSCTIME, TPSCDURATION }];
    })
    .find(({ TPSCHID }) => TPSCHID === id);

const { nightlifesTicketTab, transportTicketTab, lifestyleTicketTab } = BOOKING_STACK_NAV;

export const NightLifeDateSelectionScreen = () => (
  <TicketDates
    flow={TICKET_FLOWS.nightLife}
    params={useParams('nightlifes-date-tab')}
    next={nightlifesTicketTab}
  />
);
export const TransportDateSelectionScreen = () => (
  <TicketDates
    flow={TICKET_FLOWS.transport}
    params={useParams('transport-date-tab')}
    next={transportTicketTab}
  />
);
export const LifestyleDateSelectionScreen = () => (
  <TicketDates
    flow={TICKET_FLOWS.lifestyle}
    params={useParams('lifestyle-date-tab')}
    next={lifestyleTicketTab}
  />
);

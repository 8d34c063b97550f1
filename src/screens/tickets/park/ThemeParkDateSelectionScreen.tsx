/*
 * Chooses the day of a theme park ticket through the shared TicketDates, with the rates of the
 * outdoor or the indoor park, and adds a ticket title if a category was chosen.
 */
import { GetOutdoorTPRate } from '../../../api/bookingEngine/ticketRates';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { TicketDates } from '../dates/ticketDateScreens';
import { TICKET_FLOWS } from '../flows';
import { TicketTitle } from './TicketTitle';

const indoor = TICKET_FLOWS.themePark;
/**
 * Unlike indoors, a failed request for rates doesn't lead to a new session.
 */
const outdoor = { ...indoor, listRates: GetOutdoorTPRate, renewsSession: false };

export function ThemeParkDateSelectionScreen() {
  const params = useParams('themepark-date-tab');
  const { tickets, ticketName = '', ticketType, isOutdoorThemePark } = params;
  // Both conditions must hold: an outdoor park without a ticketType takes the indoor flow.
  return (
    <TicketDates
      flow={ticketType && isOutdoorThemePark ? outdoor : indoor}
      params={params}
      next={BOOKING_STACK_NAV.themeparkticketTab}
    >
      {tickets && <TicketTitle name={ticketName} type={tickets.type} />}
    </TicketDates>
  );
}

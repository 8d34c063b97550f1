/*
 * Feeds the shared count page with the rates, day and schedule id of the route. When the rates are
 * those of an annual pass, onBook leads the chosen passes to the form for their holders; otherwise
 * onBook is left undefined.
 */
import { useParams } from '../../../navigation/useParams';
import { TicketCountPage } from '../counts/TicketCountPage';
import { TICKET_FLOWS } from '../flows';
import { askForHolders, isAnnualPass } from '../passes/askForHolders';
import { TicketHeading } from '../TicketHeading';
import { TicketTitle } from './TicketTitle';

export function ThemeParkTicketSelectionScreen() {
  const params = useParams('themepark-ticket-tab');
  const { tickets, ticketName = '', ticketAgeGroup } = params;
  return (
    <TicketCountPage
      flow={TICKET_FLOWS.themePark}
      rateRows={ticketAgeGroup}
      order={{ day: params.START_DATE, scheduleId: params.sschId }}
      onBook={isAnnualPass(params) ? (passes) => askForHolders(params, passes) : undefined}
    >
      <TicketHeading name={params.header} />
      {tickets && <TicketTitle name={ticketName} type={tickets.type} />}
    </TicketCountPage>
  );
}

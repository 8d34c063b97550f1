/*
 * Turns the route params of three ticket kinds into one shared count page. Each screen pairs its
 * own route's params with a flow, and the inner component passes the rates on as rows, the day and
 * schedule id as the order, and the product's name as the heading.
 */
import { useParams } from '../../../navigation/useParams';
import { TICKET_FLOWS, type TicketFlow } from '../flows';
import type { TicketSelectionParams } from '../params';
import { TicketHeading } from '../TicketHeading';
import { TicketCountPage } from './TicketCountPage';

function TicketSelection({ flow, params }: { flow: TicketFlow; params: TicketSelectionParams }) {
  return (
    <TicketCountPage
      flow={flow}
      rateRows={params.ticketAgeGroup}
      order={{ day: params.START_DATE, scheduleId: params.sschId }}
    >
      <TicketHeading name={params.header} />
    </TicketCountPage>
  );
}

export const NightLifeTicketSelectionScreen = () => (
  <TicketSelection flow={TICKET_FLOWS.nightLife} params={useParams('nightlifes-ticket-tab')} />
);
export const TransportTicketSelectionScreen = () => (
  <TicketSelection flow={TICKET_FLOWS.transport} params={useParams('transport-ticket-tab')} />
);
export const LifestyleTicketSelectionScreen = () => (
  <TicketSelection flow={TICKET_FLOWS.lifestyle} params={useParams('lifestyle-ticket-tab')} />
);

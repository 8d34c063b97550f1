import { useRoute } from '@react-navigation/native';
import { textOf } from '../engineValue';
import { TICKET_FLOWS, type TicketFlow } from '../flows';
import type { TicketSelectionParams } from '../params';
import { TicketHeading } from '../TicketHeading';
import { TicketCountPage } from './TicketCountPage';

function TicketSelection({ flow }: { flow: TicketFlow }) {
  const params = useRoute().params as TicketSelectionParams;
  return (
    <TicketCountPage
      flow={flow}
      rateRows={params.ticketAgeGroup}
      order={{ day: params.START_DATE, scheduleId: params.sschId }}
    >
      <TicketHeading name={textOf(params.header)} />
    </TicketCountPage>
  );
}

export const NightLifeTicketSelectionScreen = () => <TicketSelection flow={TICKET_FLOWS.nightLife} />;
export const TransportTicketSelectionScreen = () => <TicketSelection flow={TICKET_FLOWS.transport} />;
export const LifestyleTicketSelectionScreen = () => <TicketSelection flow={TICKET_FLOWS.lifestyle} />;

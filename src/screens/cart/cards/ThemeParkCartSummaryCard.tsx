import { DayTicketCard, type DayTicketCardProps } from './DayTicketCard';

/** Tickets of the parks, the night life, the restaurants and the cable car. */
export const ThemeParkCartSummaryCard = (props: DayTicketCardProps) => (
  <DayTicketCard {...props} name="ThemeParkCartSummaryCard" family="TP" />
);

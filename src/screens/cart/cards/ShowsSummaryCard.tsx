/*
 * Shows the tickets of one show: date, time, number of tickets and seats above the priced lines.
 * The lines and their sum are worked out from the tickets, but date, time, count and seats are
 * displayed as the caller prepared them.
 */
import { useTranslation } from 'react-i18next';
import type { CartLine } from '../../../utils/engine/cartRows';
import { sumOf } from '../cartTotals';
import type { RemoveCard } from './CartCard';
import { CartTicketCard, type CartTicketCardProps, toPricedLines } from './CartTicketCard';
import { SummaryCardItems } from './SummaryCardItems';

interface ShowsSummaryCardProps extends CartTicketCardProps {
  date: string;
  time: string;
  noOfTickets: readonly CartLine[];
  /**
   * Not checked against `noOfTickets`, so the caller has to keep the two in step.
   */
  totalNumberOfTickets: number | string;
  showSeat?: string;
  selectedCurrency: string;
  closeCard?: RemoveCard;
}

export function ShowsSummaryCard({
  date,
  time,
  noOfTickets,
  totalNumberOfTickets,
  showSeat,
  selectedCurrency,
  closeIcon = false,
  closeCard = () => {},
  cardId,
  otcsmid,
  ispackage = false,
  ...frame
}: ShowsSummaryCardProps) {
  const { t } = useTranslation();
  // The translated prefix is joined directly to the ticket type, so any space between them must be
  // part of the translation. Empty time or seat text drops its row; the count row is always drawn.
  return (
    <CartTicketCard
      {...frame}
      name="ShowsSummaryCard"
      removeIconSize={27}
      onRemove={closeIcon ? () => closeCard(otcsmid, cardId, 'SH', ispackage) : undefined}
      currency={selectedCurrency}
      lines={toPricedLines(noOfTickets, t('shows_seats'))}
      subTotal={sumOf(noOfTickets)}
    >
      <SummaryCardItems fieldName={t('dates_text')} fieldValue={date} />
      {!!time && <SummaryCardItems fieldName={t('time_text')} fieldValue={time} />}
      <SummaryCardItems fieldName={t('no_of_tickets_text')} fieldValue={totalNumberOfTickets} />
      {!!showSeat && (
        <SummaryCardItems fieldName={t('show_seat_text')} fieldValue={showSeat} numberOfLines={3} />
      )}
    </CartTicketCard>
  );
}

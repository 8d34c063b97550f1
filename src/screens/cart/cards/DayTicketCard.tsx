/*
 * Lays out tickets that are valid on one day: a date row, a time row if there is a time, then the
 * priced lines and their sum. It formats the raw date and binds the removal callback to the card's
 * ids, while the shared ticket card draws the frame.
 */
import { useTranslation } from 'react-i18next';
import { formatEngineDay } from '../../../utils/dates/bookingDates';
import type { CartLine } from '../../../utils/engine/cartRows';
import { sumOf } from '../cartTotals';
import type { RemoveCard } from './CartCard';
import { CartTicketCard, type CartTicketCardProps, toPricedLines } from './CartTicketCard';
import { SummaryCardItems } from './SummaryCardItems';

export interface DayTicketCardProps extends CartTicketCardProps {
  /** As the engine writes it. */
  startDate: string;
  /**
   * Missing or empty, it leaves out the time row.
   */
  time?: string;
  ticketCount: readonly CartLine[];
  currency: string;
  onCloseAction?: RemoveCard;
}

/** Tickets for a day, by the card's name in automation ids and its code for removals. */
export function DayTicketCard({
  startDate,
  time,
  ticketCount,
  closeIcon = false,
  onCloseAction = () => {},
  cardId,
  otcsmid,
  ispackage = false,
  family,
  ...frame
}: DayTicketCardProps & { name: string; family: string }) {
  const { t } = useTranslation();
  // `closeIcon` alone decides whether a remove control is drawn. `family` and the ids are taken
  // out of `frame` above because they serve only the removal call.
  return (
    <CartTicketCard
      {...frame}
      titleLines={2}
      onRemove={closeIcon ? () => onCloseAction(otcsmid, cardId, family, ispackage) : undefined}
      lines={toPricedLines(ticketCount)}
      subTotal={sumOf(ticketCount)}
    >
      <SummaryCardItems fieldName={t('dates_text')} fieldValue={formatEngineDay(startDate)} />
      {!!time && <SummaryCardItems fieldName={t('time_text')} fieldValue={time} />}
    </CartTicketCard>
  );
}

import { useTranslation } from 'react-i18next';
import { formatEngineDay } from '../../../utils/bookingDates';
import type { CartLine } from '../../../utils/cartRows';
import { sumOf } from '../cartTotals';
import type { RemoveCard } from './CartCard';
import { CartTicketCard, type CartTicketCardProps, toPricedLines } from './CartTicketCard';
import { SummaryCardItems } from './SummaryCardItems';

interface ThemeParkCartSummaryCardProps extends CartTicketCardProps {
  /** As the engine writes it. */
  startDate: string;
  time?: string;
  ticketCount: readonly CartLine[];
  currency: string;
  onCloseAction?: RemoveCard;
}

/** Tickets of the parks, the night life, the restaurants and the cable car. */
export function ThemeParkCartSummaryCard({
  startDate,
  time,
  ticketCount,
  currency,
  closeIcon = false,
  onCloseAction = () => {},
  cardId,
  otcsmid,
  ispackage = false,
  ...frame
}: ThemeParkCartSummaryCardProps) {
  const { t } = useTranslation();
  return (
    <CartTicketCard
      {...frame}
      name="ThemeParkCartSummaryCard"
      titleLines={2}
      onRemove={closeIcon ? () => onCloseAction(otcsmid, cardId, 'TP', ispackage) : undefined}
      currency={currency}
      lines={toPricedLines(ticketCount)}
      subTotal={sumOf(ticketCount)}
    >
      <SummaryCardItems fieldName={t('dates_text')} fieldValue={formatEngineDay(startDate)} />
      {!!time && <SummaryCardItems fieldName={t('time_text')} fieldValue={time} />}
    </CartTicketCard>
  );
}

import { useTranslation } from 'react-i18next';
import { useAppSelector } from '../../../store/hooks';
import { formatEngineDay } from '../../../utils/bookingDates';
import type { CartLine } from '../../../utils/cartRows';
import { cashCurrencyOf } from '../../../utils/currency';
import { sumOf } from '../cartTotals';
import type { RemoveCard } from './CartCard';
import { CartTicketCard, type CartTicketCardProps, toPricedLines } from './CartTicketCard';
import { SummaryCardItems } from './SummaryCardItems';

interface PassesCartSummaryCardProps extends CartTicketCardProps {
  /** As the engine writes it. */
  startDate: string;
  ticketCount: readonly CartLine[];
  /** Accepted, but passes are always shown in the member's own currency. */
  currency?: string;
  onCloseAction?: RemoveCard;
}

/** Annual passes; nobody pays them in points. */
export function PassesCartSummaryCard({
  startDate,
  ticketCount,
  currency: _currency,
  closeIcon = false,
  onCloseAction = () => {},
  cardId,
  otcsmid,
  ispackage = false,
  ...frame
}: PassesCartSummaryCardProps) {
  const { t } = useTranslation();
  const dccode = useAppSelector(({ home }) => home.dccode);
  return (
    <CartTicketCard
      {...frame}
      name="PassesCartSummaryCard"
      titleLines={2}
      onRemove={closeIcon ? () => onCloseAction(otcsmid, cardId, 'PD', ispackage) : undefined}
      currency={cashCurrencyOf(dccode)}
      lines={toPricedLines(ticketCount)}
      subTotal={sumOf(ticketCount)}
    >
      <SummaryCardItems fieldName={t('dates_text')} fieldValue={formatEngineDay(startDate)} />
    </CartTicketCard>
  );
}

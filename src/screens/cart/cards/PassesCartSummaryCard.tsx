import { useTranslation } from 'react-i18next';
import { useAppSelector } from '../../../store/hooks';
import { formatEngineDay } from '../../../utils/bookingDates';
import type { CartLine } from '../../../utils/cartRows';
import { cashCurrencyOf, POINTS } from '../../../utils/currency';
import { sumOf } from '../cartTotals';
import type { RemoveCard } from './CartCard';
import { CartTicketCard, type CartTicketCardProps, toPricedLines } from './CartTicketCard';
import { SummaryCardItems } from './SummaryCardItems';

interface PassesCartSummaryCardProps extends CartTicketCardProps {
  /** As the engine writes it. */
  startDate: string;
  ticketCount: readonly CartLine[];
  /** Only points count: passes for money are always shown in the member's own currency. */
  currency?: string;
  onCloseAction?: RemoveCard;
}

/** Annual passes, each sold to a holder by name. */
export function PassesCartSummaryCard({
  startDate,
  ticketCount,
  currency,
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
      currency={currency === POINTS ? POINTS : cashCurrencyOf(dccode)}
      lines={toPricedLines(ticketCount)}
      subTotal={sumOf(ticketCount)}
    >
      <SummaryCardItems fieldName={t('dates_text')} fieldValue={formatEngineDay(startDate)} />
    </CartTicketCard>
  );
}

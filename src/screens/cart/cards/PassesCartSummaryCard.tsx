import { useAppSelector } from '../../../store/hooks';
import { cashCurrencyOf, POINTS } from '../../../utils/money/currency';
import { DayTicketCard, type DayTicketCardProps } from './DayTicketCard';

interface PassesCartSummaryCardProps extends Omit<DayTicketCardProps, 'time' | 'currency'> {
  /** Only points count: passes for money are always shown in the member's own currency. */
  currency?: string;
}

/** Annual passes, each sold to a holder by name. */
export function PassesCartSummaryCard({ currency, ...card }: PassesCartSummaryCardProps) {
  const dccode = useAppSelector(({ home }) => home.dccode);
  return (
    <DayTicketCard
      {...card}
      name="PassesCartSummaryCard"
      family="PD"
      currency={currency === POINTS ? POINTS : cashCurrencyOf(dccode)}
    />
  );
}

/*
 * Prices the chosen ticket types of an event in the requested currency and shows them in the
 * shared ticket card. Each type carries two prices, and the same choice between them feeds the
 * lines and the subtotal, so they can't disagree.
 */
import { formatEngineDay } from '../../../utils/dates/bookingDates';
import { cashCurrencyOf, RESORT_CURRENCY } from '../../../utils/money/currency';
import { CartTicketCard, type CartTicketCardProps } from './CartTicketCard';
import { SummaryCardItems } from './SummaryCardItems';

/** A ticket type of an event, with how many of it were chosen. */
type ChosenEventRate = Record<
  'b:pplDisplayDesc' | 'b:pprdOriRate1' | 'b:pprdOriVP1' | 'b:pplDisplayCount',
  string | number
>;

/**
 * The two omitted fields serve removal from the cart; here `onCloseAction` gets the card's id
 * alone.
 */
interface SpecialEventCartSummaryCardProps extends Omit<CartTicketCardProps, 'otcsmid' | 'ispackage'> {
  startDate: string;
  ticketCount: readonly ChosenEventRate[];
  currency: string;
  onCloseAction?: (cardId: string) => void;
}

/** The tickets chosen for a special event, before they are in the cart. */
export function SpecialEventCartSummaryCard({
  startDate,
  ticketCount,
  currency,
  closeIcon = false,
  onCloseAction = () => {},
  cardId,
  ...frame
}: SpecialEventCartSummaryCardProps) {
  // Converting to a number also drops trailing zeros: "89.00" is listed as "89", while the
  // subtotal for two is formatted as "178.00". Any currency other than RESORT_CURRENCY takes the
  // `b:pprdOriVP1` price.
  const priceOf = (rate: ChosenEventRate) =>
    Number(currency === RESORT_CURRENCY ? rate['b:pprdOriRate1'] : rate['b:pprdOriVP1']);
  return (
    <CartTicketCard
      {...frame}
      name="SpecialEventCartSummaryCard"
      titleLines={2}
      onRemove={closeIcon ? () => onCloseAction(cardId) : undefined}
      currency={cashCurrencyOf(currency)}
      lines={ticketCount.map((rate) => ({
        label: String(rate['b:pplDisplayDesc']),
        price: String(priceOf(rate)),
        quantity: rate['b:pplDisplayCount'],
      }))}
      subTotal={ticketCount.reduce((sum, rate) => sum + priceOf(rate) * Number(rate['b:pplDisplayCount']), 0)}
    >
      <SummaryCardItems fieldName="Date" fieldValue={formatEngineDay(startDate)} />
    </CartTicketCard>
  );
}

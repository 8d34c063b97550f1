/*
 * Turns a group of cart lines into the one card that fits its family code. The fields that name
 * the group come from its first line, while counts, seats, rooms and sums are gathered from all
 * its lines. The removal callback goes to the chosen card unchanged, and that card calls it with
 * the ids given here and its own family code.
 */
import { formatEngineDay, formatTimeIfAny } from '../../../utils/dates/bookingDates';
import type { CartLine } from '../../../utils/engine/cartRows';
import { toAmountText } from '../../../utils/money/amounts';
import { currencyOf, familyOf, type Group, sumOf } from '../cartTotals';
import type { PriceSubtotalParams } from '../params';
import type { RemoveCard } from './CartCard';
import { HotelSummaryCard } from './HotelSummaryCard';
import { PassesCartSummaryCard } from './PassesCartSummaryCard';
import { ShowsSummaryCard } from './ShowsSummaryCard';
import { ThemeParkCartSummaryCard } from './ThemeParkCartSummaryCard';

const timeOf = (line: CartLine) => formatTimeIfAny(line['a:ProductTime']);

interface CartGroupCardProps {
  group: Group;
  onRemove: RemoveCard;
  navigation: { navigate: (route: string, params: PriceSubtotalParams) => void };
}

/** The card of a line group, by its product family. What the app doesn't know is drawn as a ticket. */
export function CartGroupCard({ group, onRemove, navigation }: CartGroupCardProps) {
  // The group must hold at least one line, since the fields below are read from the first without
  // a check.
  const { details } = group;
  const [line] = details;
  // What the four cards have in common. `otcsmid` belongs to the group, the other three to its
  // first line.
  const card = {
    title: line['a:ProductName'],
    cardId: line['a:ProductID'],
    otcsmid: group['a:OTCSMID'],
    ispackage: line['a:isPackage'],
  };
  const currency = currencyOf(line);

  switch (familyOf(group)) {
    // Quantities arrive as text, hence `Number`: "2" and "3" add up to 5, where plain `+` would
    // join them to "023". Lines without a seat are filtered out, so the list gets no stray commas,
    // and with no seats at all it is an empty string, which hides the seat row.
    case 'SH':
      return (
        <ShowsSummaryCard
          {...card}
          closeIcon
          closeCard={onRemove}
          selectedCurrency={currency}
          date={formatEngineDay(line['a:ProductDate'])}
          time={timeOf(line)}
          noOfTickets={details}
          totalNumberOfTickets={details.reduce(
            (sum, { 'a:ProductQuantity': count }) => sum + Number(count),
            0,
          )}
          showSeat={details
            .map((one) => one['a:ShowSeat'])
            .filter(Boolean)
            .join(', ')}
        />
      );
    // Each line becomes a room with its own stay, and the nightly prices of all lines are joined
    // into one flat list. The days must keep the "DD MMM YYYY" form, because the hotel card parses
    // them again to count nights.
    case 'HO':
      return (
        <HotelSummaryCard
          {...card}
          showCloseIcon
          closeCard={onRemove}
          navigation={navigation}
          currency={currency}
          rooms={details.map((room) => ({
            roomName: room['a:ProductType'],
            checkIn: formatEngineDay(room['a:CheckInDate']),
            checkOut: formatEngineDay(room['a:CheckOutDate']),
          }))}
          subTotal={toAmountText(sumOf(details))}
          daysValue={details.flatMap(({ daysValue }) => daysValue)}
        />
      );
    // The date is passed on raw here and in the default case, as those cards format it themselves.
    case 'PD':
      return (
        <PassesCartSummaryCard
          {...card}
          closeIcon
          onCloseAction={onRemove}
          currency={currency}
          startDate={line['a:ProductDate']}
          ticketCount={details}
        />
      );
    default:
      return (
        <ThemeParkCartSummaryCard
          {...card}
          closeIcon
          onCloseAction={onRemove}
          currency={currency}
          startDate={line['a:ProductDate']}
          time={timeOf(line)}
          ticketCount={details}
        />
      );
  }
}

import { type Adapter, type Answer, type MemberCall, ok } from '../adapter';
import { staysOf } from '../hotelSystem/stays';
import type { Member } from '../members/members';
import { type Booking, bookings } from './bookings';
import type { CartItem } from './cart/carts';
import { settleAll } from './cart/payments';
import { dateTime, looseTime, nightsOf } from './days';
import { seedBookings } from './seedBookings';
import { shows } from './tickets/shows';
import { looseList, type Text, textList, wordsFor } from './wire';

/*
 * What a member has booked, as the booking engine, the theme park's and the theatre's ticketing tell it; the
 * hotels' own system stands in `hotelSystem`. The same ticket has the same bar code in all of them.
 */

type Ticket = {
  code: string;
  reference: string;
  productId: string;
  name: Text;
  kind: Text;
  day: string;
  time?: string;
  seat?: string;
  venue?: Text;
};

/** One ticket for each person, and those that come with it or with a room. */
function ticketsOfItem(item: CartItem): Omit<Ticket, 'code' | 'reference'>[] {
  const seats = item.seats?.split(', ') ?? [];
  const tickets = item.productId.startsWith('HO') ? [] : Array.from({ length: item.quantity }, () => item);
  const extras = (item.extras ?? []).flatMap(({ count, ...extra }) =>
    Array.from({ length: count * item.quantity }, () => ({
      ...extra,
      productId: 'TP300201',
      kind: item.name,
    })),
  );
  return [...tickets.map((ticket, index) => ({ ...ticket, seat: seats[index] })), ...extras];
}

const ticketsOf = ({ reference, items }: Booking): Ticket[] =>
  items
    .flatMap(ticketsOfItem)
    .map((ticket, index) => ({ ...ticket, reference, code: `${reference.slice(0, 8)}${100 + index}` }));

/** Books what a member brought along or has paid since. */
export function bringUpToDate(member: Member) {
  seedBookings(member);
  settleAll();
}

function ownTickets(member: Member) {
  bringUpToDate(member);
  return bookings.filter((booking) => booking.member === member).flatMap(ticketsOf);
}

/** The engine gives this day in every row. */
const SOLD_AT = '2018-09-04T00:00:00';

/** A row for each night of a stay, and for each ticket. */
function getEngineHistory({ params, member }: MemberCall): Answer {
  bringUpToDate(member);
  const words = wordsFor(params);
  const Hotels = staysOf(member).flatMap(({ reference, hotel, room, from, to }) =>
    nightsOf(from, to).map((night) => ({
      ProductID: room.id,
      ProductName: words(hotel.name),
      CheckInDate: dateTime(from),
      CheckOutDate: dateTime(to),
      Duration: '0',
      ProductTime: SOLD_AT,
      ProductDate: dateTime(night),
      ProductType: words(room.name),
      ProductRate: String(room.price),
      RefNo: reference,
      Currency: 'MYR',
      RowStatus: '7',
    })),
  );
  const Events = ownTickets(member).map((ticket) => ({
    ProductID: ticket.productId,
    ProductName: words(ticket.name),
    ProductType: words(ticket.kind),
    CheckInDate: '1900-01-01T00:00:00',
    CheckOutDate: '0001-01-01T00:00:00',
    ProductDate: dateTime(ticket.day),
    // Only the time of day counts.
    ProductTime: `${SOLD_AT.slice(0, 10)}${dateTime(ticket.day, ticket.time).slice(10)}`,
    RefNo: ticket.reference,
    Currency: 'MYR',
    RowStatus: '7',
    // The theatre alone knows the codes of its tickets.
    ...(!ticket.productId.startsWith('SH') && { TPBarCode: ticket.code, QrCode: textList(ticket.code) }),
  }));
  return ok([
    { TripCount: Hotels.length + Events.length, Hotels: looseList(Hotels), Events: looseList(Events) },
  ]);
}

function getParkTickets({ params, member }: MemberCall): Answer {
  const words = wordsFor(params);
  const tickets = ownTickets(member).filter(({ productId }) => /^(TP|PD)/.test(productId));
  return ok(
    looseList(
      tickets.map((ticket) => ({
        Tag: ticket.code,
        TagID: Number(ticket.code),
        ArticleName: words(ticket.name),
        StartDate: looseTime(dateTime(ticket.day, ticket.time)),
        StopDate: looseTime(dateTime(ticket.day)),
        TicketType: words(ticket.kind),
        IsAnnualPass: ticket.productId.startsWith('PD'),
      })),
    ),
  );
}

/** Shows sell days: of several performances the guest chooses at the door, whatever time the ticket names. */
function performancesOf({ productId }: Ticket): Text {
  const times = shows.find((show) => show.productId === productId)?.times ?? [];
  if (times.length < 2) return { en: '', zh: '' };
  return {
    en: `Good for every performance of the day: ${times.join(', ')}`,
    zh: `当日各场通用：${times.join('、')}`,
  };
}

function getShowTickets({ params, member }: MemberCall): Answer {
  const words = wordsFor(params);
  const tickets = ownTickets(member).filter(({ productId }) => productId.startsWith('SH'));
  // It has an order of its own, and repeats the last ticket that it sold.
  const listed = [...tickets.slice(-1), ...tickets.toReversed()];
  return ok(
    looseList(
      listed.map((ticket) => ({
        BarCode: ticket.code,
        TrxHdID: ticket.code,
        productDesc: words(ticket.name),
        TktTypeCode: words(ticket.kind),
        StartDateTimeOriginal: `/Date(${new Date(dateTime(ticket.day, ticket.time)).getTime()}+0800)/`,
        RowNo: ticket.seat?.slice(0, 1) ?? '',
        SeatNo: ticket.seat?.slice(1) ?? '',
        RowSeatNo: ticket.seat ?? '',
        VenueDesc: ticket.venue ? words(ticket.venue) : '',
        Entrance: 'Gate 2',
        AdditionalInfo: words(performancesOf(ticket)),
      })),
    ),
  );
}

export const tripProcedures: Adapter['procedures'] = {
  GetValidTransactionHistoryWithSessionID: getEngineHistory,
  GetNuvariTicket: getEngineHistory,
  GetEPOSTicket: getParkTickets,
  GetTTSTicket: getShowTickets,
};

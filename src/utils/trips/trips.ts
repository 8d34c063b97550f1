import dayjs from 'dayjs';
import { findHotelByName } from '../../constants/hotels';
import { ITINERARY_JSON } from '../../mocks/itinerarySample';
import { formatEngineTime } from '../dates/bookingDates';
import { resortClock, resortToday, toResortTime } from '../dates/resortDay';

/** The codes of a booking; `$` carries the engine's XML namespace. */
type TripCodes = { 'c:string'?: string | string[]; $?: { 'xmlns:c': string } };

/** A ticket or other booking for one date. */
export type TripEvent = {
  ProductID?: string;
  ProductName?: string;
  ProductTime?: string;
  ProductDate?: string;
  ProductType?: string;
  RefNo?: string;
  Otcid?: string;
  QrCode?: TripCodes;
  TPBarCode?: string;
  IsAnnualPass?: unknown;
  RowStatus?: string;
  ShowSeat?: string;
  VenueDesc?: string;
  Entrance?: string;
  AdditionalInfo?: string;
};

/** A hotel stay, as the booking engine or the hotels' own system (PMS) knows it. */
export type TripHotel = {
  RefNo?: string;
  ProductID?: string;
  /** The hotel. */
  ProductName?: string;
  /** The room type's name. */
  ProductType?: string;
  /** Local time without a zone: the part before "T" is the calendar day. */
  CheckInDate?: string;
  CheckOutDate?: string;
  ResvStatus?: string;
  QrCode?: TripCodes;
  FolioID?: string;
  PropertyCode?: string;
  RoomType?: string;
  BookingDateTime?: string;
  CheckedIn?: boolean;
};

/** A theme-park ticket. */
export type EposTicket = {
  Tag: string;
  TagID: string | number;
  ArticleName?: string;
  StartDate?: string;
  StopDate?: string;
  TicketType?: string;
  IsAnnualPass?: unknown;
};

/** A show ticket. */
export type TtsTicket = {
  BarCode: string;
  TrxHdID: string;
  productDesc?: string;
  TktTypeCode?: string;
  /** Such as "/Date(1767225600000+0800)/". */
  StartDateTimeOriginal?: string;
  RowNo?: string;
  SeatNo?: string;
  RowSeatNo?: string;
  Seat1?: string;
  VenueDesc?: string;
  Entrance?: string;
  AdditionalInfo?: string;
};

export type MyTripsData = { Events: TripEvent[]; Hotels: TripHotel[]; TripCount: number };

export type ItineraryGroup = {
  /** First and last day of the stays, or the day of the events. */
  tripDate: string[];
  hotel: TripHotel[];
  events: TripEvent[];
  type: 'HO_E';
};

const TEXT_LIST_NAMESPACE = 'http://schemas.microsoft.com/2003/10/Serialization/Arrays';
const CANCELLED = 3;
const CHECK_IN_HOUR = 15;
const CHECK_OUT_HOUR = 12;

export function getAllBooking(events?: TripEvent[] | null, hotels?: TripHotel[] | null): MyTripsData {
  const [Events, Hotels] = [events ?? [], hotels ?? []];
  return { Events, Hotels, TripCount: Events.length + Hotels.length };
}

const isStay = (row: TripEvent | TripHotel): row is TripHotel => row.ProductID?.startsWith('HO') ?? false;

/** Earliest first; a row without a date comes last. */
const byDate =
  <Row>(dateOf: (row: Row) => string | undefined) =>
  (one: Row, other: Row) => {
    const [first, second] = [one, other].map((row) => {
      const time = dayjs(dateOf(row) ?? null).valueOf();
      return Number.isNaN(time) ? Number.MAX_SAFE_INTEGER : time;
    });
    return first - second;
  };

/**
 * The bookings by date: those with exactly the same dates stand together. Called with nothing at all it takes recorded
 * trips; trips that are missing are null.
 */
export function getIteraryJson(...given: [] | [trips: MyTripsData | null]): ItineraryGroup[] | null {
  const [trips]: (MyTripsData | null)[] = given.length ? given : ITINERARY_JSON.result;
  if (!trips) return null;
  const groups = new Map<string, ItineraryGroup>();
  for (const row of [...(trips.Hotels ?? []), ...(trips.Events ?? [])]) {
    const tripDate = (
      isStay(row) ? [row.CheckInDate, row.CheckOutDate] : [(row as TripEvent).ProductDate]
    ).map((date) => date ?? '');
    const key = tripDate.join(' ');
    const group = groups.get(key) ?? { tripDate, hotel: [], events: [], type: 'HO_E' };
    if (isStay(row)) group.hotel.push(row);
    else group.events.push(row);
    groups.set(key, group);
  }
  return [...groups.values()].sort(byDate(({ tripDate }) => tripDate[0]));
}

const trimmed = (value: unknown) => String(value ?? '').trim();

const codeOf = ({ TPBarCode }: TripEvent) => trimmed(TPBarCode);
const dayOf = ({ ProductDate }: TripEvent) => toResortTime(ProductDate).slice(0, 10);

const timeOf = ({ ProductTime }: TripEvent) => formatEngineTime(ProductTime);

const SAME_CODE = 4;

/**
 * How surely two rows are the same ticket, from 0 for never. The booking engine leaves out some bar codes: then name and
 * day tell, and time and kind among several tickets of that day.
 */
function likeness(one: TripEvent, other: TripEvent) {
  if (codeOf(one) && codeOf(other)) return codeOf(one) === codeOf(other) ? SAME_CODE : 0;
  // Between two rows of the engine's, the booking tells too.
  if (!codeOf(one) && !codeOf(other) && one.RefNo !== other.RefNo) return 0;
  if (trimmed(one.ProductName) !== trimmed(other.ProductName) || dayOf(one) !== dayOf(other)) return 0;
  const isSameKind = trimmed(one.ProductType) === trimmed(other.ProductType);
  return 1 + Number(timeOf(one) === timeOf(other)) + Number(isSameKind);
}

/** A code that a system lists twice is one ticket. */
const withoutRepeats = (tickets: TripEvent[]) => [
  ...new Map(tickets.map((ticket, index) => [codeOf(ticket) || index, ticket])).values(),
];

/** Completes each held row with the ticket that it stands for, and adds the tickets that are new: the surest pairs first. */
function mergeTickets(
  held: TripEvent[],
  tickets: TripEvent[],
  complete: (row: TripEvent, ticket: TripEvent) => TripEvent,
) {
  const pairs = new Map<TripEvent, TripEvent>();
  let unpaired = withoutRepeats(tickets);
  for (let sure = SAME_CODE; sure > 0; sure--)
    unpaired = unpaired.filter((ticket) => {
      const row = held.find((candidate) => !pairs.has(candidate) && likeness(candidate, ticket) === sure);
      if (row) pairs.set(row, ticket);
      return !row;
    });
  const completed = held.map((row) => {
    const ticket = pairs.get(row);
    return ticket ? complete(row, ticket) : row;
  });
  return [...completed, ...unpaired];
}

export const mergeNuvariEvent = (held: TripEvent[], events: TripEvent[]) =>
  mergeTickets(held, events, (ticket) => ticket);

export const mergeNuvariHotel = (held: TripHotel[], stays: TripHotel[]) => {
  const heldRefNos = new Set(held.map(({ RefNo }) => trimmed(RefNo)));
  return [...held, ...stays.filter(({ RefNo }) => !heldRefNos.has(trimmed(RefNo)))];
};

export function mergeEPOSHistory(held: TripEvent[], tickets: EposTicket[], otcid: string): TripEvent[] {
  const events = tickets.map((ticket): TripEvent => {
    const id = String(ticket.TagID);
    return {
      ProductID: id,
      ProductName: ticket.ArticleName,
      ProductTime: ticket.StartDate,
      ProductDate: ticket.StopDate,
      ProductType: ticket.TicketType,
      RefNo: id,
      Otcid: otcid,
      QrCode: { $: { 'xmlns:c': TEXT_LIST_NAMESPACE }, 'c:string': [id, id] },
      TPBarCode: ticket.Tag,
      IsAnnualPass: ticket.IsAnnualPass,
    };
  });
  return mergeTickets(held, events, (booking, { QrCode, TPBarCode }) =>
    codeOf(booking) ? { ...booking } : { ...booking, QrCode, TPBarCode },
  );
}

function readShowTime(original = '') {
  const milliseconds = Number(/^.{6}(\d{13})/.exec(original)?.[1]);
  return milliseconds ? new Date(milliseconds).toISOString() : undefined;
}

/** The show system knows best where a held ticket's seat is. */
export function mergeTTSHistory(
  held: TripEvent[] | undefined,
  tickets: TtsTicket[],
  otcid: string,
): TripEvent[] {
  const events = tickets.map((ticket): TripEvent => {
    const time = readShowTime(ticket.StartDateTimeOriginal);
    return {
      ProductID: ticket.TrxHdID,
      ProductName: ticket.productDesc,
      ProductTime: time,
      ProductDate: time,
      ProductType: ticket.TktTypeCode,
      RefNo: ticket.TrxHdID,
      Otcid: otcid,
      TPBarCode: ticket.BarCode,
      RowStatus: trimmed(ticket.RowNo) + trimmed(ticket.SeatNo),
      QrCode: { 'c:string': [ticket.TrxHdID] },
      ShowSeat: ticket.RowSeatNo || ticket.Seat1,
      VenueDesc: ticket.VenueDesc ?? '',
      Entrance: ticket.Entrance ?? '',
      AdditionalInfo: ticket.AdditionalInfo ?? '',
    };
  });
  return mergeTickets(held ?? [], events, (booking, ticket) => {
    const { QrCode, ShowSeat, VenueDesc, Entrance, AdditionalInfo } = ticket;
    const TPBarCode = ticket.TPBarCode || booking.TPBarCode;
    return { ...booking, TPBarCode, QrCode, ShowSeat, VenueDesc, Entrance, AdditionalInfo };
  });
}

/** The booking engine gives days; the hour is the hotel's. An unreadable date stays as it is. */
const atHour = (date: string | undefined, hour: number) => {
  const day = dayjs(date?.slice(0, 10) ?? null);
  return day.isValid() ? day.hour(hour).format('YYYY-MM-DDTHH:mm:ss') : date;
};

const checkOutOf = ({ CheckOutDate, ProductName }: TripHotel) =>
  atHour(CheckOutDate, findHotelByName(ProductName)?.checkOutHour ?? CHECK_OUT_HOUR);

/** A stay belongs to the list until its check-out, by the resort's clock; without one, until the end of its first day. */
function isAhead(stay: TripHotel) {
  if (Number(stay.ResvStatus) === CANCELLED) return false;
  const hasHour = !stay.CheckOutDate?.endsWith('T00:00:00');
  const [checkIn, checkOut] = [stay.CheckInDate, hasHour ? stay.CheckOutDate : checkOutOf(stay)].map((date) =>
    dayjs(date ?? null),
  );
  if (checkOut.isValid()) return checkOut.isAfter(resortClock());
  return checkIn.isValid() && !checkIn.isBefore(resortToday(), 'day');
}

const byCheckIn = byDate<TripHotel>(({ CheckInDate }) => CheckInDate);

/** The stays that are not over and not cancelled, earliest first. */
export const sortVHPMSBooking = (reservations: TripHotel[]) => reservations.filter(isAhead).sort(byCheckIn);

/**
 * The stays of the PMS, and those of the booking engine that have not reached it yet.
 * `onMissing` is called when there are such stays.
 */
export function mapReservationsToGtdFolios(
  stays: readonly TripHotel[],
  reservations: readonly TripHotel[],
  onMissing: () => void,
): TripHotel[] {
  const knownRefNos = new Set(reservations.map(({ RefNo }) => trimmed(RefNo)));
  const missing = stays
    .map((stay) => ({ ...stay, RefNo: trimmed(stay.RefNo) }))
    .filter(({ RefNo }) => !knownRefNos.has(RefNo))
    .map((stay) => ({
      ...stay,
      CheckInDate: atHour(stay.CheckInDate, CHECK_IN_HOUR),
      CheckOutDate: checkOutOf(stay),
    }));
  if (missing.length > 0) onMissing();
  return [...reservations.filter(isAhead), ...missing].sort(byCheckIn);
}

import { toResortTime } from '../dates/resortDay';
import { isTrue } from '../isTrue';
import { listOf, plainRows } from '../requests/plainValues';
import type { TripEvent, TripHotel } from './trips';

/* What the booking engine and the hotels' own system answer about a member's trips, made plain. */

/** The engine sends a row for each night of a stay; that of the first one stands for it. */
const isFirstNight = ({ ProductDate = '', CheckInDate = '' }: TripHotel & { ProductDate?: string }) =>
  ProductDate.slice(0, 10) <= CheckInDate.slice(0, 10);

export function engineTrips(result: unknown): { Events: TripEvent[]; Hotels: TripHotel[] } {
  const [history] = listOf<{ Events?: unknown; Hotels?: unknown }>(result);
  return {
    Events: plainRows<TripEvent>(history?.Events),
    Hotels: plainRows<TripHotel>(history?.Hotels).filter(isFirstNight),
  };
}

/** Stays that the hotels know tell whether the guest has checked in; those of the engine don't. */
export const hotelStays = (result: unknown) =>
  plainRows<TripHotel>(result).map((stay) => ({
    ...stay,
    CheckInDate: toResortTime(stay.CheckInDate),
    CheckOutDate: toResortTime(stay.CheckOutDate),
    BookingDateTime: toResortTime(stay.BookingDateTime),
    CheckedIn: isTrue(stay.CheckedIn),
  }));

import i18n from '../../i18n/i18n';
import { formatTimeIfAny, readEngineDate } from '../dates/bookingDates';
import { toResortTime } from '../dates/resortDay';
import type { TripEvent, TripHotel } from './trips';

/** A stay's arrival or departure, as one page of My Trips hands it to the next. */
export type HotelTripItem = {
  type: 'hotel';
  /** Of the arrival or departure, such as "03:00 PM". */
  ProductTime: string;
  /** The hotel. */
  header: string;
  /** The room type's name. */
  roomType: string;
  /** "Check-in" or "Check-out" in the language in which the item was made. */
  desc: string;
  checkInDate: string;
  checkOutDate: string;
  RefNo?: string;
  QrCode?: TripHotel['QrCode'];
};

/** An arrival, from which the stay can be checked in. */
export type CheckInItem = HotelTripItem & {
  /** Empty where the hotels' own system doesn't know the stay yet. */
  FolioID: string;
  PropertyCode: string;
  roomTypeCode?: string;
  bookingDate?: string;
};

/** A ticket or other booking for one date. */
export type EventTripItem = Pick<
  TripEvent,
  'RefNo' | 'QrCode' | 'ShowSeat' | 'VenueDesc' | 'Entrance' | 'AdditionalInfo'
> & {
  /** What kind of ticket it is. */
  type: string;
  header: string;
  ProductDate?: Date;
  ProductTime?: Date;
  TPCode?: string;
  ProductId?: string;
};

export type TripTimelineItem = HotelTripItem | CheckInItem | EventTripItem;

export const isHotelItem = (item: TripTimelineItem): item is HotelTripItem => item.type === 'hotel';

export const canCheckIn = (item: TripTimelineItem): item is CheckInItem =>
  'FolioID' in item && item.FolioID !== '';

/** The calendar day of a booking, "YYYY-MM-DD"; empty when it has none. */
export const tripDay = (date: string | undefined) => toResortTime(date).split('T')[0];

const readTripDate = (text: string | undefined) => readEngineDate(text)?.toDate();

const readTripTime = (text = '') => (formatTimeIfAny(toResortTime(text)) ? readTripDate(text) : undefined);

const clockTime = (text: string | undefined) => readEngineDate(text)?.format('hh:mm A') ?? '';

const stayItem = (stay: TripHotel) => ({
  type: 'hotel' as const,
  header: stay.ProductName ?? '',
  roomType: stay.ProductType ?? '',
  checkInDate: stay.CheckInDate ?? '',
  checkOutDate: stay.CheckOutDate ?? '',
  RefNo: stay.RefNo,
  QrCode: stay.QrCode,
});

export const toCheckInItem = (stay: TripHotel): CheckInItem => ({
  ...stayItem(stay),
  ProductTime: clockTime(stay.CheckInDate),
  desc: i18n.t('room_checkin_text'),
  FolioID: stay.FolioID ?? '',
  PropertyCode: stay.PropertyCode ?? '',
  roomTypeCode: stay.RoomType,
  bookingDate: stay.BookingDateTime,
});

export const toCheckOutItem = (stay: TripHotel): HotelTripItem => ({
  ...stayItem(stay),
  ProductTime: clockTime(stay.CheckOutDate),
  desc: i18n.t('room_checkout_text'),
});

export const toEventItem = (event: TripEvent): EventTripItem => ({
  type: event.ProductType ?? '',
  header: event.ProductName ?? '',
  ProductDate: readTripDate(event.ProductDate),
  ProductTime: readTripTime(event.ProductTime),
  RefNo: event.RefNo,
  QrCode: event.QrCode,
  TPCode: event.TPBarCode,
  ProductId: event.ProductID,
  ShowSeat: event.ShowSeat,
  VenueDesc: event.VenueDesc,
  Entrance: event.Entrance,
  AdditionalInfo: event.AdditionalInfo,
});

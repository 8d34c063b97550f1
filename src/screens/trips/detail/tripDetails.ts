/*
 * Turns one timeline item into what a detail page shows: the codes for the entrance and the
 * labelled rows beneath them. Hotel and event items differ in their fields, so isHotelItem picks
 * the set of rows, and also keeps hotels out of the gate check. The functions hold no state;
 * labels come from the t passed in, so rows built before a change of language keep the old
 * wording.
 */
import dayjs from 'dayjs';
import type { TFunction } from 'i18next';
import { formatEngineDay, formatEngineTime } from '../../../utils/dates/bookingDates';
import { listOf } from '../../../utils/requests/plainValues';
import {
  type EventTripItem,
  type HotelTripItem,
  isHotelItem,
  type TripTimelineItem,
} from '../../../utils/trips/tripItems';

/** A label with its value, and what stands behind that in a lighter face. */
export type DetailRow = { name: string; value: string; suffix?: string };

/** The codes to show at an entrance. A ticket with a bar code has that one in each of them. */
export function qrEntries({ QrCode, ...item }: TripTimelineItem, t: TFunction) {
  // The `in` test is needed because the item is a union in which TPCode needn't be declared.
  const TPCode = 'TPCode' in item ? item.TPCode : undefined;
  // The number of entries follows QrCode, not TPCode: codes "x" and "y" with TPCode "A1" give two
  // entries, both showing "A1". An empty TPCode falls back to the entry's own code.
  return listOf<string>(QrCode?.['c:string']).map((code) => ({
    qrCode: TPCode || code,
    qrlabel: t('reference_no'),
    TPCode,
  }));
}

/**
 * dayjs(undefined) means the present moment, so without this guard a missing date would show as
 * today.
 */
const format = (date: Date | undefined, form: string) => (date ? dayjs(date).format(form) : '');

/**
 * A stay has these three rows whatever their values; unlike an event's, none is filtered out.
 */
const stayRows = ({ roomType, checkInDate, checkOutDate }: HotelTripItem, t: TFunction): DetailRow[] => {
  // One engine date fills both faces: the day as the value, the time in capitals as the suffix.
  const moment = (name: string, date: string) => ({
    name,
    value: formatEngineDay(date),
    suffix: formatEngineTime(date).toUpperCase(),
  });
  return [
    { name: t('room_text'), value: roomType },
    moment(t('room_checkin_text'), checkInDate),
    moment(t('room_checkout_text'), checkOutDate),
  ];
};

/**
 * Name, date and type stay even when empty, while the last four rows go if their text is blank. A
 * seat of spaces alone is dropped; any other seat keeps its outer spaces.
 */
const eventRows = (event: EventTripItem, t: TFunction): DetailRow[] => [
  { name: t('auth.placeHolders.name_text'), value: event.header },
  {
    name: t('date_and_time'),
    value: format(event.ProductDate, 'DD MMM YYYY'),
    suffix: format(event.ProductTime, 'hh:mm a'),
  },
  { name: t('type_text'), value: event.type },
  ...[
    { name: t('venue_text'), value: event.VenueDesc?.trim() ?? '' },
    { name: t('entrance_text'), value: event.Entrance?.trim() ?? '' },
    { name: t('show_seat_text'), value: event.ShowSeat ?? '' },
    { name: t('additional_info_text'), value: event.AdditionalInfo?.trim() ?? '' },
  ].filter(({ value }) => value.trim()),
];

export const detailRows = (item: TripTimelineItem, t: TFunction) =>
  isHotelItem(item) ? stayRows(item, t) : eventRows(item, t);

/** Theme-park tickets are scanned at the gate. */
export const isForGate = (item: TripTimelineItem) =>
  !isHotelItem(item) && String(item.ProductId ?? '').startsWith('TP');

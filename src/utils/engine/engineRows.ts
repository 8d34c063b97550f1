import { HOTEL_ADD_ON_DETAILS } from '../../mocks/addOnSample';
import { GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE } from '../../mocks/rateCalendarSample';
import { SHOW_DATE, SHOW_LIST, SHOW_RATE } from '../../mocks/showSamples';
import { SPECIAL_EVENT_PRODUCT_RESPONSE } from '../../mocks/specialEventSample';
import { readEngineDate } from '../dates/bookingDates';
import { isTrue } from '../isTrue';

/*
 * The booking engine's answers are XML turned into JSON: each field has a prefix, and its value stands in
 * a one-element list. Here they become flat rows of texts under the same names. A row that lacks a field
 * or its date is left out, so that one bad row doesn't cost the whole answer.
 */

type EngineRow = Record<string, unknown[] | undefined>;
export type EngineResponse = { result?: unknown; isSuccessful?: unknown } | null;

/**
 * The parameters of a function that takes a recorded answer when it is called with nothing at all. An answer that is
 * missing isn't nothing: the types refuse `undefined`, and it is read as an answer without rows, so that a guest never
 * sees made-up ones.
 */
type AnswerOrSample = [] | [response: EngineResponse];

export type FlatEngineRecord<Field extends string = string> = Record<Field, string>;

export function rowsOf(response: EngineResponse | undefined): EngineRow[] {
  if (!Array.isArray(response?.result)) throw new Error('The booking engine sent no rows');
  return response.result as EngineRow[];
}

/** The rows that stand under a name within the only element of a list. */
const rowsWithin = (row: EngineRow | undefined, list: string, name: string) =>
  (row?.[list]?.[0] as Record<string, EngineRow[] | undefined> | undefined)?.[name];

/** An element with attributes has its text under "_"; one that is null has attributes alone. */
export function toText(element: unknown): string {
  if (typeof element !== 'object' || element === null) return String(element ?? '');
  return '_' in element ? String(element._) : '';
}

function flatten<Field extends string>(row: EngineRow, fields: readonly Field[]) {
  if (!fields.every((field) => row[field]?.length)) return null;
  const texts = fields.map((field) => [field, toText(row[field]?.[0])]);
  return Object.fromEntries(texts) as FlatEngineRecord<Field>;
}

export const flattenAll = <Field extends string>(rows: EngineRow[], fields: readonly Field[]) =>
  rows.map((row) => flatten(row, fields)).filter((row) => row !== null);

const HOTEL_FIELDS = [
  'a:HotelCode',
  'a:HotelDesc',
  'a:PPID',
  'a:HotelOriRate',
  'a:HotelMinCashRate',
  'a:HotelMinVPRate',
  'a:HotelImage',
  'a:HotelName',
  'a:HotelMinRate',
  'a:HotelID',
] as const;
export type HotelRow = FlatEngineRecord<(typeof HOTEL_FIELDS)[number]>;
export const getHotelList = (response: EngineResponse): HotelRow[] =>
  flattenAll(rowsOf(response), HOTEL_FIELDS);

const SHOW_FIELDS = [
  'a:PID',
  'a:slDisplayDesc',
  'a:sImageURL',
  'a:svlDisplayDesc',
  'a:slReportDesc',
  'a:prhmRate1',
  'a:SID',
  'a:sFloorPlan',
] as const;
type ShowRow = FlatEngineRecord<(typeof SHOW_FIELDS)[number]>;
export function getShowList(...given: AnswerOrSample): ShowRow[] | undefined {
  const [response] = given.length ? given : [SHOW_LIST];
  return response?.result ? flattenAll(rowsOf(response), SHOW_FIELDS) : undefined;
}

const SPECIAL_EVENT_FIELDS = [
  'a:PID',
  'a:tplDisplayDesc',
  'a:plDisplayDesc',
  'a:tpschTime',
  'a:tpImageURL',
  'a:plEventVenue',
] as const;
type SpecialEvent = FlatEngineRecord<(typeof SPECIAL_EVENT_FIELDS)[number]>;
export function getSpecialEventProductResponse(...given: AnswerOrSample): SpecialEvent[] {
  const [response] = given.length ? given : [SPECIAL_EVENT_PRODUCT_RESPONSE];
  return flattenAll(rowsOf(response), SPECIAL_EVENT_FIELDS);
}

const SHOW_DATE_FIELDS = ['a:SID', 'a:sschDate', 'a:sschCode', 'a:SSCHID'] as const;
export type ShowDate = FlatEngineRecord<(typeof SHOW_DATE_FIELDS)[number]> & {
  /** A day may have several performances. */
  'a:sschTime': string[];
};
export function getShowDates(...given: AnswerOrSample): ShowDate[] {
  const [response] = given.length ? given : [SHOW_DATE];
  return rowsOf(response).flatMap((row) => {
    const date = flatten(row, SHOW_DATE_FIELDS);
    const times = row['a:sschTime'];
    if (!date || !times?.length || !readEngineDate(date['a:sschDate'])) return [];
    return [{ ...date, 'a:sschTime': times.map(toText) }];
  });
}

const SHOW_RATE_FIELDS = [
  'b:ProductID',
  'b:pplDisplayDesc',
  'b:prhmRate1',
  'b:pprdOriRate2',
  'b:PPID',
  'b:PPRDID',
  'b:PID',
  'b:PTQMID',
  'b:SeatBalance',
  'b:sttCode',
] as const;
export type ShowRate = FlatEngineRecord<(typeof SHOW_RATE_FIELDS)[number]>;
export function getShowRates(...given: AnswerOrSample): ShowRate[] {
  const [response] = given.length ? given : [SHOW_RATE];
  const [answer] = rowsOf(response);
  if (!answer?.['a:lstShowRates']) throw new Error('The booking engine sent no rates');
  return flattenAll(rowsWithin(answer, 'a:lstShowRates', 'b:DC_ShowRate') ?? [], SHOW_RATE_FIELDS);
}

/** One of several times of a day. The values stay in one-element lists, as the ticket calls take them. */
export type TimeSlot = Record<'TPSCHID' | 'SSCHCODE' | 'SCHTIME' | 'TPSCDURATION' | 'TPSCTIME', string[]>;
export type TicketScheduleDate = {
  'a:tpId'?: string;
  /** "0" when the day has several times. */
  'a:TPSCHID'?: string;
  'a:sschDate': string[];
  'a:TimeSlotList'?: TimeSlot[];
};

const SEVERAL_TIMES = '0';

function getTimeSlots(row: EngineRow): TimeSlot[] {
  const texts = (values: unknown[] | undefined) => (values ?? []).map(toText);
  return (rowsWithin(row, 'a:TimeSlotList', 'b:TimeSlotListData') ?? []).map((slot) => ({
    TPSCHID: texts(slot['b:tsldTPSCHID']),
    SSCHCODE: texts(slot['b:tsldsschCode']),
    SCHTIME: texts(slot['b:tsldtpschTime']),
    TPSCDURATION: texts(row['a:tpschDuration']),
    TPSCTIME: texts(row['a:tpschTime']),
  }));
}

export function getTPDates(...given: AnswerOrSample): TicketScheduleDate[] {
  const [response] = given.length ? given : [SHOW_DATE];
  return rowsOf(response).flatMap((row) => {
    const dates = (row['a:sschDate'] ?? []).map(toText);
    if (!readEngineDate(dates[0])) return [];
    const schedule: TicketScheduleDate = { 'a:sschDate': dates };
    if (row['a:tpId']) schedule['a:tpId'] = toText(row['a:tpId'][0]);
    if (row['a:TPSCHID']) schedule['a:TPSCHID'] = toText(row['a:TPSCHID'][0]);
    if (schedule['a:TPSCHID'] === SEVERAL_TIMES) schedule['a:TimeSlotList'] = getTimeSlots(row);
    return [schedule];
  });
}

const TICKET_ADD_ON_FIELDS = ['b:SID', 'b:checkIn', 'b:checkOut', 'b:slDisplayDesc', 'b:sImageURL'] as const;
const HOTEL_ADD_ON_FIELDS = [
  'HID',
  'HotelCode',
  'b:checkIn',
  'b:checkOut',
  'hlDisplayDesc',
  'hlMinRate',
  'hImageURL',
  'hlReportDesc',
] as const;
export type TicketAddOn = { type: 'TP' | 'SH' } & FlatEngineRecord<(typeof TICKET_ADD_ON_FIELDS)[number]>;
export type HotelAddOn = { type: 'HO' } & Partial<FlatEngineRecord<(typeof HOTEL_ADD_ON_FIELDS)[number]>>;
export type AddOnItem = TicketAddOn | HotelAddOn;

/** What the engine offers beside a booking: park tickets, shows, then hotels. Null when it offers no list. */
export function getAddonDetails(...given: AnswerOrSample): AddOnItem[] | null {
  const [response] = given.length ? given : [HOTEL_ADD_ON_DETAILS];
  if (!Array.isArray(response?.result)) return null;
  const [answer] = rowsOf(response);
  const parks = rowsWithin(answer, 'a:lstReturnAddOnTP', 'b:DC_AddOnShow');
  const shows = rowsWithin(answer, 'a:lstReturnAddOnShow', 'b:DC_AddOnShow');
  const hotels = rowsWithin(answer, 'a:lstReturnAddOnHotel', 'b:DC_AddOnHotel');
  if (!parks && !shows && !hotels) return null;
  const tickets = (type: 'TP' | 'SH', rows: EngineRow[] = []) =>
    flattenAll(rows, TICKET_ADD_ON_FIELDS).map((row): TicketAddOn => ({ type, ...row }));
  const stays = (hotels ?? []).map((row): HotelAddOn => {
    const present = HOTEL_ADD_ON_FIELDS.filter((field) => row[field]?.length);
    return { type: 'HO', ...flatten(row, present) };
  });
  return [...tickets('TP', parks), ...tickets('SH', shows), ...stays];
}

type DayRate = { price: number; ppid: string; pprdid: string; ppdProductID: string };
/** The rate of each night by the time of its local midnight. */
export type RateCalendarMap = Record<number, DayRate>;

const DAY_RATE_FIELDS = ['a:dtStayDate', 'a:prhmRate1', 'a:PPID', 'a:PPRDID', 'a:ppdProductID'] as const;

export function transformRateCalendarJSONToAppData(...given: AnswerOrSample): RateCalendarMap {
  const [response] = given.length ? given : [GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE];
  const rates: RateCalendarMap = {};
  if (!isTrue(response?.isSuccessful)) return rates;
  for (const row of flattenAll(rowsOf(response), DAY_RATE_FIELDS)) {
    const day = readEngineDate(row['a:dtStayDate']);
    const price = Number.parseFloat(row['a:prhmRate1']);
    if (!day || Number.isNaN(price)) continue;
    rates[day.valueOf()] = {
      price,
      ppid: row['a:PPID'],
      pprdid: row['a:PPRDID'],
      ppdProductID: row['a:ppdProductID'],
    };
  }
  return rates;
}

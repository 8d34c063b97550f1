import { HOTEL_ADD_ON_DETAILS } from '../../mocks/addOnSample';
import { GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE } from '../../mocks/rateCalendarSample';
import { SHOW_DATE, SHOW_LIST, SHOW_RATE } from '../../mocks/showSamples';
import { SPECIAL_EVENT_PRODUCT_RESPONSE } from '../../mocks/specialEventSample';
import { readEngineDate } from '../dates/bookingDates';
import { isTrue } from '../isTrue';
import { listOf, toText } from '../requests/plainValues';

/*
 * The booking engine's answers are XML turned into JSON: each field has a prefix, and its value stands in
 * a one-element list. Here they become flat rows of texts under the same names.
 */

type EngineRow = Record<string, unknown>;
export type EngineResponse = { result?: unknown; isSuccessful?: unknown } | null;

/**
 * The parameters of a function that takes a recorded answer when it is called with nothing at all. An answer that is
 * missing isn't nothing: the types refuse `undefined`, and it is read as an answer without rows, so that a guest never
 * sees made-up ones.
 */
type AnswerOrSample = [] | [response: EngineResponse];

export type FlatEngineRecord<Field extends string = string> = Record<Field, string>;

export function rowsOf(response: EngineResponse | undefined): EngineRow[] {
  if (response?.result === undefined) throw new Error('The booking engine sent no rows');
  return listOf(response.result);
}

/** The rows that stand under a name within the only element of a list. */
const rowsWithin = (row: EngineRow | undefined, list: string, name: string) =>
  listOf<EngineRow>(listOf<EngineRow>(row?.[list])[0]?.[name]);

/** A field that the row lacks is "". */
const flatten = <Field extends string>(row: EngineRow, fields: readonly Field[]) =>
  Object.fromEntries(fields.map((field) => [field, toText(row[field])])) as FlatEngineRecord<Field>;

/** A row without one of the needed fields is left out, so that one bad row doesn't cost the whole answer. */
export const flattenAll = <Needed extends string, Other extends string = never>(
  rows: EngineRow[],
  needed: readonly Needed[],
  others: readonly Other[] = [],
) =>
  rows
    .map((row) => flatten(row, [...needed, ...others]))
    .filter((row) => needed.every((field) => row[field] !== ''));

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
] as const;
export type HotelRow = FlatEngineRecord<'a:HotelID' | (typeof HOTEL_FIELDS)[number]>;
export const getHotelList = (response: EngineResponse): HotelRow[] =>
  flattenAll(rowsOf(response), ['a:HotelID'], HOTEL_FIELDS);

const SHOW_FIELDS = [
  'a:PID',
  'a:slDisplayDesc',
  'a:sImageURL',
  'a:svlDisplayDesc',
  'a:slReportDesc',
  'a:prhmRate1',
  'a:sFloorPlan',
] as const;
type ShowRow = FlatEngineRecord<'a:SID' | (typeof SHOW_FIELDS)[number]>;
export function getShowList(...given: AnswerOrSample): ShowRow[] | undefined {
  const [response] = given.length ? given : [SHOW_LIST];
  return response?.result ? flattenAll(rowsOf(response), ['a:SID'], SHOW_FIELDS) : undefined;
}

const SPECIAL_EVENT_FIELDS = [
  'a:tplDisplayDesc',
  'a:plDisplayDesc',
  'a:tpschTime',
  'a:tpImageURL',
  'a:plEventVenue',
] as const;
type SpecialEvent = FlatEngineRecord<'a:PID' | (typeof SPECIAL_EVENT_FIELDS)[number]>;
export function getSpecialEventProductResponse(...given: AnswerOrSample): SpecialEvent[] {
  const [response] = given.length ? given : [SPECIAL_EVENT_PRODUCT_RESPONSE];
  return flattenAll(rowsOf(response), ['a:PID'], SPECIAL_EVENT_FIELDS);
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
    const times = listOf(row['a:sschTime']).map(toText);
    if (!date['a:SSCHID'] || times.length === 0 || !readEngineDate(date['a:sschDate'])) return [];
    return [{ ...date, 'a:sschTime': times }];
  });
}

const SHOW_RATE_FIELDS = [
  'b:ProductID',
  'b:pplDisplayDesc',
  'b:prhmRate1',
  'b:pprdOriRate2',
  'b:PPID',
  'b:PID',
  'b:PTQMID',
  'b:SeatBalance',
  'b:sttCode',
] as const;
export type ShowRate = FlatEngineRecord<'b:PPRDID' | (typeof SHOW_RATE_FIELDS)[number]>;

/** The rates of a show or another ticket, which come as rows of the answer or as a list within its only one. */
export function ticketRateRows(response: EngineResponse): EngineRow[] {
  const rows = rowsOf(response);
  if (rows[0]?.['a:lstShowRates']) return rowsWithin(rows[0], 'a:lstShowRates', 'b:DC_ShowRate');
  return rows[0]?.['a:lstTPRates'] ? rowsWithin(rows[0], 'a:lstTPRates', 'b:DC_TPRate') : rows;
}

export function getShowRates(...given: AnswerOrSample): ShowRate[] {
  const [response] = given.length ? given : [SHOW_RATE];
  return flattenAll(ticketRateRows(response), ['b:PPRDID'], SHOW_RATE_FIELDS);
}

/** One of several times of a day. */
export type TimeSlot = Record<'TPSCHID' | 'SSCHCODE' | 'SCHTIME' | 'TPSCDURATION' | 'TPSCTIME', string>;
export type TicketScheduleDate = {
  'a:tpId'?: string;
  /** "0" when the day has several times. */
  'a:TPSCHID'?: string;
  'a:sschDate': string[];
  'a:TimeSlotList'?: TimeSlot[];
  /** The time and the minutes of a day that is sold as a whole. */
  'a:tpschTime'?: string;
  'a:tpschDuration'?: string;
};

const SEVERAL_TIMES = '0';

const getTimeSlots = (row: EngineRow): TimeSlot[] =>
  rowsWithin(row, 'a:TimeSlotList', 'b:TimeSlotListData').map((slot) => ({
    TPSCHID: toText(slot['b:tsldTPSCHID']),
    SSCHCODE: toText(slot['b:tsldsschCode']),
    SCHTIME: toText(slot['b:tsldtpschTime']),
    TPSCDURATION: toText(row['a:tpschDuration']),
    TPSCTIME: toText(row['a:tpschTime']),
  }));

export function getTPDates(...given: AnswerOrSample): TicketScheduleDate[] {
  const [response] = given.length ? given : [SHOW_DATE];
  return rowsOf(response).flatMap((row) => {
    const dates = listOf(row['a:sschDate']).map(toText);
    if (!readEngineDate(dates[0])) return [];
    const schedule: TicketScheduleDate = { 'a:sschDate': dates };
    if (row['a:tpId']) schedule['a:tpId'] = toText(row['a:tpId']);
    if (row['a:TPSCHID']) schedule['a:TPSCHID'] = toText(row['a:TPSCHID']);
    if (row['a:tpschTime']) schedule['a:tpschTime'] = toText(row['a:tpschTime']);
    if (row['a:tpschDuration']) schedule['a:tpschDuration'] = toText(row['a:tpschDuration']);
    if (schedule['a:TPSCHID'] !== SEVERAL_TIMES) return [schedule];
    const slots = getTimeSlots(row);
    return slots.length > 0 ? [{ ...schedule, 'a:TimeSlotList': slots }] : [];
  });
}

const TICKET_ADD_ON_FIELDS = ['b:checkIn', 'b:checkOut', 'b:sImageURL'] as const;
const HOTEL_ADD_ON_FIELDS = [
  'HotelCode',
  'b:checkIn',
  'b:checkOut',
  'hlMinRate',
  'hImageURL',
  'hlReportDesc',
] as const;
export type TicketAddOn = { type: 'TP' | 'SH' } & FlatEngineRecord<
  'b:SID' | 'b:slDisplayDesc' | (typeof TICKET_ADD_ON_FIELDS)[number]
>;
export type HotelAddOn = { type: 'HO' } & FlatEngineRecord<
  'HID' | 'hlDisplayDesc' | (typeof HOTEL_ADD_ON_FIELDS)[number]
>;
export type AddOnItem = TicketAddOn | HotelAddOn;

/** What the engine offers beside a booking: park tickets, shows, then hotels. Null when it offers no list. */
export function getAddonDetails(...given: AnswerOrSample): AddOnItem[] | null {
  const [response] = given.length ? given : [HOTEL_ADD_ON_DETAILS];
  const [answer] = listOf<EngineRow>(response?.result);
  const tickets = (type: 'TP' | 'SH', list: string) =>
    flattenAll(
      rowsWithin(answer, list, 'b:DC_AddOnShow'),
      ['b:SID', 'b:slDisplayDesc'],
      TICKET_ADD_ON_FIELDS,
    ).map((row): TicketAddOn => ({ type, ...row }));
  const hotels = flattenAll(
    rowsWithin(answer, 'a:lstReturnAddOnHotel', 'b:DC_AddOnHotel'),
    ['HID', 'hlDisplayDesc'],
    HOTEL_ADD_ON_FIELDS,
  ).map((row): HotelAddOn => ({ type: 'HO', ...row }));
  const items = [...tickets('TP', 'a:lstReturnAddOnTP'), ...tickets('SH', 'a:lstReturnAddOnShow'), ...hotels];
  return items.length > 0 ? items : null;
}

type DayRate = { price: number; ppid: string; pprdid: string; ppdProductID: string };
/** The rate of each night by the time of its local midnight. */
export type RateCalendarMap = Record<number, DayRate>;

const DAY_RATE_FIELDS = ['a:PPID', 'a:PPRDID', 'a:ppdProductID'] as const;

export function transformRateCalendarJSONToAppData(...given: AnswerOrSample): RateCalendarMap {
  const [response] = given.length ? given : [GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE];
  const rates: RateCalendarMap = {};
  if (!isTrue(response?.isSuccessful)) return rates;
  for (const row of flattenAll(rowsOf(response), ['a:dtStayDate', 'a:prhmRate1'], DAY_RATE_FIELDS)) {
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

/*
 * Asks the booking engine for what a hotel booking needs: room types, their rate plans, a plan's
 * calendar, the price of each night, and the days and times of a ticket that comes with a package.
 * Requests are written out field by field because the procedures spell the same value differently;
 * `cardtypeid`, for one, leaves as `cardType` or `cardtype`. Days are turned into text here too,
 * in the form that each operation takes, so callers pass `EngineDay` values and not strings.
 */
import { formateDateToNuvariFormat } from '../../utils/dates/bookingDates';
import { type EngineDay, GetLanguageId, longDay, sendForRows, shortDay, version } from './client';
import type { StayDays } from './hotels';
import type { EngineRecord } from './records';
import { currencyIdOf, type EngineCurrency, type EngineMember } from './session';

/** A day of a rate plan's calendar. A price of -1 or less: the night can't be booked. */
export type RateCalendarDayRecord = EngineRecord<
  | 'a:IsDummy'
  | 'a:dtStayDate'
  | 'a:prhmRate1'
  | 'a:PPID'
  | 'a:PPRDID'
  | 'a:ppdProductID'
  | 'a:RoomTypeCode'
  | 'a:hrcRoomType'
  | 'a:hrcRoomCode'
  | 'a:pplDisplayDesc'
  | 'a:pprdRateCode'
  | 'a:PPrdRateCode'
  | 'a:CanSelectDate'
>;

/**
 * Takes only two fields of the currency, since the calendar sends neither `dcid` nor
 * `exchangerate`.
 */
type CalendarRequest = StayDays &
  EngineMember &
  Pick<EngineCurrency, 'dccode' | 'dpmid'> & {
    /**
     * Spelled `hotelid` in `PriceRequest`; the two aren't interchangeable, as each leaves under
     * its own spelling.
     */
    hotelID: string;
    ppid: string;
    roomproductid: string;
    ratecode: string;
  };

/**
 * The order around `...version` matters if names ever clash: a field written before it would be
 * overwritten, one written after it would win.
 */
export const GetCalendarByPPID = (request: CalendarRequest) =>
  sendForRows<RateCalendarDayRecord>('GetCalendarByPPID', {
    checkindate: shortDay(request.checkindate),
    checkoutdate: shortDay(request.checkoutdate),
    hotelID: request.hotelID,
    ppid: request.ppid,
    device_id: request.device_id,
    memberid: request.memberid,
    cardType: request.cardtypeid,
    language: GetLanguageId(),
    dccode: request.dccode,
    dpmid: request.dpmid,
    cardtypecode: request.cardtypecode,
    ocuid: request.ocuid,
    ...version,
    roomproductid: request.roomproductid,
    ratecode: request.ratecode,
    nationalityid: request.nationalityid,
    otcid: request.otcid,
    otcsmid: request.otcsmid,
  });

/**
 * `isMYOB` has no prefix and is typed `unknown` instead of a list, so `readText` doesn't accept it
 * and a reader must check its shape first.
 */
export type RoomProductRecord = EngineRecord<'a:hrclDisplayDesc' | 'a:hrcProductID'> & { isMYOB?: unknown };

/**
 * The part of the member that both the room types and the rate plans ask for; a field added here
 * still has to be written into each request below.
 */
type ByMember = Pick<EngineMember, 'memberid' | 'device_id' | 'ocuid'>;

/** The room types of a hotel. */
export const GetAllHotelProductByCardType = (request: ByMember & { hotelID: string }) =>
  sendForRows<RoomProductRecord>('GetAllHotelProductByCardType2', {
    hotelID: request.hotelID,
    language: GetLanguageId(),
    ...version,
    device_id: request.device_id,
    memberid: request.memberid,
    ocuid: request.ocuid,
  });

export type RoomPackageRecord = EngineRecord<'a:pplDisplayDesc' | 'a:PPID' | 'a:CanSelectDate'>;

type PackagesRequest = ByMember &
  Pick<EngineMember, 'cardtypeid'> & { hotelID: string; productID: string; payMode: string };

/** The rate plans of a room type; a refusal means that it has none. */
export const GetAllPackageByHotelRoom = (request: PackagesRequest) =>
  sendForRows<RoomPackageRecord>('GetAllPackageByHotelRoom', {
    hotelID: request.hotelID,
    productID: request.productID,
    language: GetLanguageId(),
    ...version,
    device_id: request.device_id,
    memberid: request.memberid,
    ocuid: request.ocuid,
    payMode: request.payMode,
    cardType: request.cardtypeid,
  });

/** A night of a stay, with the ids that book it at its price. */
export type HotelPriceRecord = EngineRecord<
  | 'a:RoomTypeCode'
  | 'a:prhmRate1'
  | 'a:HID'
  | 'a:PPRDID'
  | 'a:PPID'
  | 'a:PID'
  | 'a:DSID'
  | 'a:ppdProductID'
  | 'a:SellingPrice'
  | 'a:RainmakerRateID'
  | 'a:CustSegment'
  | 'a:ADTValue'
  | 'a:prhmTierSeq'
  | 'a:PaymentCategory'
  | 'a:PaymentMode'
  | 'a:rateCategory'
  | 'a:pType'
  | 'a:Paymode1'
  | 'a:DCTPID'
  | 'a:DPCID'
  | 'a:hBkCutOffTime'
  | 'a:hasTrans'
  | 'a:pMaxNight'
  | 'a:pMinNight'
  | 'a:prhmDCID1'
  | 'a:prhmPMID1'
>;

/**
 * Takes the whole currency, unlike the calendar, because a price also depends on `dcid` and
 * `exchangerate`. `iscomp` is handed on as a boolean.
 */
type PriceRequest = StayDays &
  EngineMember &
  EngineCurrency & { ppid: string; hotelid: string; hotelcode: string; iscomp: boolean };

/**
 * `currencyIdOf` changes the currency id for points alone: with `VP_Detail`, `dcid` "6" leaves as
 * "1", while `dpmid` stays "2" and `exchangerate` "1.0000". A money currency keeps its own `dcid`.
 * Sending `request.dcid` directly would give hotels an id under which they don't know points. The
 * days use `longDay` here, not the calendar's `shortDay`.
 */
export const GetHotelPriceDetail = (request: PriceRequest) =>
  sendForRows<HotelPriceRecord>('GetHotelPriceDetail', {
    cardtype: request.cardtypeid,
    checkindate: longDay(request.checkindate),
    checkoutdate: longDay(request.checkoutdate),
    ppid: request.ppid,
    memberid: request.memberid,
    device_id: request.device_id,
    ocuid: request.ocuid,
    hotelid: request.hotelid,
    hotelcode: request.hotelcode,
    language: GetLanguageId(),
    dccode: request.dccode,
    dpmid: request.dpmid,
    dcid: currencyIdOf(request),
    exchangerate: request.exchangerate,
    cardtypecode: request.cardtypecode,
    iscomp: request.iscomp,
    ...version,
    nationalityid: request.nationalityid,
    otcid: request.otcid,
    otcsmid: request.otcsmid,
  });

/* The two operations on a package's ticket answer in plain texts and lists. */

export type PackageTicketDateRecord = {
  'a:ProductID': string;
  'a:TPID': string;
  'a:sttCode': string;
  'a:SSCHID': string;
  /** Month first, with a 12-hour time. */
  'a:sschDate': string;
};

/**
 * Both lists are optional, so a reader has to look for either and cope with neither. The values
 * aren't wrapped in one-element lists, which is why this isn't an `EngineRecord`.
 */
export type PackageDateAnswer = {
  'a:TicketName'?: string;
  'a:Value_lstEventBalance'?: PackageTicketDateRecord[];
  /** Instead of the other list when the ticket combines several. */
  'a:Value_lstComboBalance'?: PackageTicketDateRecord[];
};

type TicketDatesRequest = StayDays & { ppid: string; dpmid: string };

/**
 * The keys differ from those of the price and calendar calls: `checkinDate` and `checkoutDate`
 * have a capital D, and the language goes as `lgid`.
 */
export const GetRoomPackageSelectDate = (request: TicketDatesRequest) =>
  sendForRows<PackageDateAnswer>('GetRoomPackageSelectDate', {
    ppid: request.ppid,
    checkinDate: shortDay(request.checkindate),
    checkoutDate: shortDay(request.checkoutdate),
    dpmid: request.dpmid,
    lgid: GetLanguageId(),
  });

/**
 * One row for each part of the ticket, with that part's times in `a:subSSCH`; a time is an id with
 * its text.
 */
export type ComboTimeRecord = {
  'a:SubItemName': string;
  'a:subSSCH': { 'a:SCEID': string; 'a:TimeDetail': string }[];
};

type ComboTimesRequest = {
  tpid: string;
  sttCode: string;
  sschid: string;
  /**
   * An `EngineDay`, whereas `a:sschDate` of a ticket's row is text with the month first, so that
   * text must be parsed before it can serve here.
   */
  showDate: EngineDay;
  dpmid: string;
};

/** The times of each part of a combined ticket on a day. */
export const GetRoomPackageComboItemsTime = ({ showDate, ...request }: ComboTimesRequest) =>
  sendForRows<ComboTimeRecord>('GetRoomPackageComboItemsTime', {
    tpid: request.tpid,
    sttCode: request.sttCode,
    sschid: request.sschid,
    showDate: formateDateToNuvariFormat(showDate, 'YYYY-MM-DD'),
    lgid: GetLanguageId(),
    dpmid: request.dpmid,
  });

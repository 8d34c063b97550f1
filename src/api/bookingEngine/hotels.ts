/*
 * Searches the booking engine for hotels and for the rooms of one hotel. Each search has a request
 * type made of the stay, the member and mostly the currency, and writes out the record for its
 * procedure field by field, since the procedures differ in what they know and how they spell it.
 * Days go out like "05/01/2027", and the answers come back as rows. A session can be spread into a
 * request, because fields that aren't named in the record stay behind.
 */
import { type EngineDay, GetLanguageId, sendForRows, shortDay, version } from './client';
import type { EngineRecord } from './records';
import { currencyIdOf, type EngineCurrency, type EngineMember } from './session';

/**
 * The checkout day is the day of leaving and not a night of the stay: 5 to 8 January is three
 * nights.
 */
export type StayDays = { checkindate: EngineDay; checkoutdate: EngineDay };

/**
 * Searches take days in figures, while the cart takes them with the month's name. Only the two
 * days are returned, so spreading the result brings no other field of the request along.
 */
const toShortDays = ({ checkindate, checkoutdate }: StayDays) => ({
  checkindate: shortDay(checkindate),
  checkoutdate: shortDay(checkoutdate),
});

export type HotelRecord = EngineRecord<
  | 'a:HotelID'
  | 'a:HotelCode'
  | 'a:HotelName'
  | 'a:HotelDesc'
  | 'a:HotelImage'
  | 'a:PPID'
  | 'a:HotelOriRate'
  | 'a:HotelMinRate'
  | 'a:HotelMinCashRate'
  | 'a:HotelMinVPRate'
>;

/**
 * Takes the whole currency, as `currencyIdOf` works out the id to send from it instead of passing
 * on `dcid`.
 */
type HotelSearch = StayDays & EngineMember & EngineCurrency & { noofroom: number | string };

/** The hotels that have a free room for a stay. */
export const GetValidHotelList = (request: HotelSearch) =>
  sendForRows<HotelRecord>('GetValidHotelList', {
    ...toShortDays(request),
    device_id: request.device_id,
    noofroom: request.noofroom,
    complimentary: '0',
    searchby: '0',
    memberid: request.memberid,
    cardType: request.cardtypeid,
    language: GetLanguageId(),
    dccode: request.dccode,
    dpmid: request.dpmid,
    dcid: currencyIdOf(request),
    ocuid: request.ocuid,
    ...version,
    nationalityid: request.nationalityid,
    cardtypecode: request.cardtypecode,
    otcid: request.otcid,
    otcsmid: request.otcsmid,
  });

/**
 * Bare names, from which `RoomRecord` makes two keys each: `RoomName` gives "a:RoomName" and
 * "b:RoomName". A name added here is thus known under both prefixes.
 */
type RoomMember =
  | 'HotelID'
  | 'ID'
  | 'PID'
  | 'PPID'
  | 'PPRDID'
  | 'PPrdRateCode'
  | 'RoomProductID'
  | 'RoomTypeCode'
  | 'RoomName'
  | 'RoomImage'
  | 'RoomRateEntitlement'
  | 'RoomMinCashRate'
  | 'RoomMinVPRate'
  | 'RoomMaxCashRate'
  | 'RoomMaxVPRate'
  | 'RoomDiscount'
  | 'RoomDetailroomCategory'
  | 'RoomAmentities';

/** A room with one of its rate plans. The result of a promotion has its members under "b:" only. */
export type RoomRecord = EngineRecord<
  `a:${RoomMember}` | `b:${RoomMember}` | 'a:HotelCode' | 'a:CanSelectDate'
> & {
  'a:package'?: unknown;
  /** 1: the guest makes the bed. */
  isMYOB?: unknown;
};

type RoomSearch = StayDays &
  EngineMember &
  EngineCurrency & {
    hotelID: string;
    noofroom: number | string;
    /** Asks for one rate plan only. */
    ppid?: string;
  };

/**
 * Sends `dcid` as the session has it, unlike the hotel search: for points the test expects "6"
 * here and "1" there. A missing `ppid` becomes an empty text, because undefined would take the
 * field out of the record.
 */
export const GetRoomListByHid = (request: RoomSearch) =>
  sendForRows<RoomRecord>('GetRoomListByHid', {
    ...toShortDays(request),
    hotelID: request.hotelID,
    device_id: request.device_id,
    searchby: '0',
    noofroom: request.noofroom,
    memberid: request.memberid,
    cardType: request.cardtypeid,
    language: GetLanguageId(),
    dccode: request.dccode,
    dpmid: request.dpmid,
    cardtypecode: request.cardtypecode,
    ocuid: request.ocuid,
    exchangerate: request.exchangerate,
    dcid: request.dcid,
    ppid: request.ppid ?? '',
    ...version,
    nationalityid: request.nationalityid,
    otcid: request.otcid,
    otcsmid: request.otcsmid,
    isWaitingRoomTest: 'true',
  });

/** What a room search shows. */
export const SEARCH_BY = { everything: 0, rooms: 3, packages: 9 } as const;

/**
 * Leaves out the member and currency fields that this search doesn't send, so callers needn't
 * provide them.
 */
type FilteredRoomSearch = StayDays &
  Omit<EngineMember, 'ocuid' | 'otcid' | 'otcsmid'> &
  Pick<EngineCurrency, 'dccode' | 'dpmid'> & {
    hotelID: string;
    noofroom: number | string;
    filter_minprice: number;
    filter_maxprice: number;
    /**
     * Comes down to 0, 3 or 9, so another number doesn't compile. A new entry in `SEARCH_BY` is
     * accepted here without further change.
     */
    searchby: (typeof SEARCH_BY)[keyof typeof SEARCH_BY];
  };

/**
 * Calls the same procedure as `GetRoomListByHid`, with a price range and a chosen `searchby` in
 * place of the fixed "0". Cart ids, exchange rate and rate plan are not part of this record, and a
 * test holds it to that.
 */
export const GetRoomListByHidWithFilter = (request: FilteredRoomSearch) =>
  sendForRows<RoomRecord>('GetRoomListByHid', {
    ...toShortDays(request),
    hotelID: request.hotelID,
    device_id: request.device_id,
    searchby: request.searchby,
    filter_minprice: request.filter_minprice,
    filter_maxprice: request.filter_maxprice,
    noofroom: request.noofroom,
    memberid: request.memberid,
    cardType: request.cardtypeid,
    language: GetLanguageId(),
    dccode: request.dccode,
    dpmid: request.dpmid,
    cardtypecode: request.cardtypecode,
    ...version,
    nationalityid: request.nationalityid,
  });

/**
 * Asks for neither a hotel nor a currency nor a number of rooms: the code stands in their place.
 */
type PromotionSearch = StayDays & EngineMember & { code: string };

/** The rooms that a promotion code opens. */
export const GetPromotionDetailByCode = (request: PromotionSearch) =>
  sendForRows<RoomRecord>('GetPromotionDetailByCode', {
    memberid: request.memberid,
    ocuid: request.ocuid,
    ...toShortDays(request),
    code: request.code,
    device_id: request.device_id,
    cardtype: request.cardtypeid,
    cardtypecode: request.cardtypecode,
    ...version,
    nationalityid: request.nationalityid,
    otcid: request.otcid,
    otcsmid: request.otcsmid,
  });

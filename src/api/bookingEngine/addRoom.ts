/*
 * Puts hotel rooms and packages into the guest's cart at the booking engine. Each function takes a
 * typed request, writes its days like "05 Jan 2027", picks the listed fields and hands a flat
 * record to `sendForRows`, whose rows name the cart and the line group. The field lists serve
 * twice, as the type of the request and as the choice of what is sent, so a name added to a list
 * is at once required of callers and sent.
 */
import { getNoOfNights } from '../../utils/dates/bookingDates';
import { type EngineDay, longDay, pick, type RequestOf, sendForRows, version } from './client';
import type { StayDays } from './hotels';
import type { EngineRecord } from './records';
import type { EngineCurrency, EngineMember } from './session';

/** The cart into which something was put, and the line group that it became. */
export type AddToCartResult = EngineRecord<
  'a:OTCID' | 'a:OTCSMID' | 'a:IPAddress' | 'a:OCUID' | 'a:ProductID' | 'a:SessionID'
>;

/** Lists with one element for each night. */
const NIGHT_FIELDS = [
  'hid',
  'ppid',
  'pprdid',
  'sellingprice',
  'oriprice',
  'rainmakerid',
  'custsegment',
  'adtvalue',
  'tierseq',
  'paymentcat',
  'paymentmode',
  'ratecat',
  'pid',
  'dsid',
] as const;

/**
 * The night lists run parallel: the first element of each belongs to the first night. The type
 * doesn't compare their lengths, so callers have to keep them equal.
 */
type AddRoomRequest = StayDays &
  EngineMember &
  EngineCurrency &
  RequestOf<typeof NIGHT_FIELDS> & { productID: string };

/**
 * The number of nights comes from the two days and not from the lists: 5 to 8 January gives 3. The
 * type "H" marks rooms, where the ticket functions send "SH" or "TP" to the same procedure. Null
 * fields do go out, as the text "null"; undefined ones would be dropped.
 */
export const AddItemToCart = (request: AddRoomRequest) =>
  sendForRows<AddToCartResult>('NUVInsertMultProductValidTempCart', {
    checkindate: longDay(request.checkindate),
    checkoutdate: longDay(request.checkoutdate),
    nights: getNoOfNights(request.checkindate, request.checkoutdate),
    type: 'H',
    ...pick(request, NIGHT_FIELDS),
    productID: request.productID,
    // One procedure adds rooms and tickets; these fields belong to tickets.
    sschCode: null,
    sschID: null,
    totalNumberOfTickets: null,
    ...pick(request, ['memberid', 'device_id', 'ocuid', 'cardtypeid', 'cardtypecode', 'nationalityid']),
    ...pick(request, ['dccode', 'dpmid', 'dcid', 'exchangerate', 'otcid', 'otcsmid']),
    ...version,
  });

/**
 * The names go out exactly as spelled here, capitals included. `DCID` is thus a field of its own,
 * apart from the `dcid` of a session's currency.
 */
const PACKAGE_FIELDS = [
  'noOfRoom',
  'NoOfNight',
  'PPID',
  'RainmakerRateID',
  'SellingPrice',
  'ADTValue',
  'CustSegment',
  'prhmRate1',
  'paymentcat',
  'paymentmode',
  'ratecat',
  'PID',
  'dctpid',
  'dpcid',
  'hBkCutOffTime',
  'hasTrans',
  'pMaxNight',
  'pMinNight',
  'PayMode',
  'PMID',
  'DCID',
  'CanSelectDate',
  'otcsstrItems',
] as const;

/**
 * Of the currency, the exchange rate alone is asked for. A caller may still spread a whole session
 * into the request, as the rest is never copied.
 */
type AddPackageRequest = EngineMember &
  Pick<EngineCurrency, 'exchangerate'> &
  RequestOf<typeof PACKAGE_FIELDS> & {
    dtStayDate: EngineDay;
    /** The day of the ticket, when the guest has picked one. */
    sschid?: string;
    ppdProductID?: string;
  };

/**
 * Member fields are renamed one by one, because this procedure spells them differently from the
 * one for rooms. The device id fills both `IPAddress` and `SessionID`. `sschid` and `ppdProductID`
 * vanish from the record when they are undefined.
 */
export const PackageSearchAddToCart = (request: AddPackageRequest) =>
  sendForRows<AddToCartResult>('PackageSearchAddToCart', {
    dtStayDate: longDay(request.dtStayDate),
    ...pick(request, PACKAGE_FIELDS),
    sschid: request.sschid,
    ppdProductID: request.ppdProductID,
    CardTypeID: request.cardtypeid,
    CurrencyID: '1',
    ExchangeRate: request.exchangerate,
    IPAddress: request.device_id,
    SessionID: request.device_id,
    OCUID: request.ocuid,
    OTCID: request.otcid,
    OTCSMID: request.otcsmid,
    memberid: request.memberid,
    nationalityid: request.nationalityid,
  });

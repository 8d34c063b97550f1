import {
  type EngineRequest,
  GetLanguageId,
  pick,
  type RequestOf,
  send,
  sendForRows,
  version,
} from './client';
import type { EngineRecord, NestedRows } from './records';

/** A product in the cart for one day; `getCartResponse` makes lines of these rows. */
export type CartItemRecord = EngineRecord<
  | 'a:OTCID'
  | 'a:OTCSMID'
  | 'a:OTCdetailID'
  | 'a:ProductID'
  | 'a:ProductName'
  | 'a:ProductType'
  | 'a:ProductDate'
  | 'a:ProductTime'
  | 'a:ProductQuantity'
  | 'a:CheckInDate'
  | 'a:CheckOutDate'
  | 'a:Rate1'
  | 'a:PPID'
  | 'a:SSCHID'
  | 'a:sschCode'
  | 'a:dcCode1'
  | 'a:DPMID1'
  | 'a:isPackage'
  | 'a:isSpecialEvent'
  | 'a:ShowSeat'
>;

const CART_FIELDS = [
  'otcid',
  'otcsmid',
  'device_id',
  'memberid',
  'ocuid',
  'cardtypeid',
  'nationalityid',
  'dcid',
] as const;

/** Sends the record as its caller has built it. */
export const GetCart = (request: EngineRequest) =>
  sendForRows<CartItemRecord>('GetValidTempCartTypeZ', request);

export const ViewCart = (request: RequestOf<typeof CART_FIELDS>) =>
  GetCart({
    ...pick(request, CART_FIELDS),
    language: GetLanguageId(),
    ...version,
  });

/** What else the guest may like; `getAddonDetails` reads it. */
export type AddOnListAnswer = {
  'a:lstReturnAddOnTP'?: NestedRows<'b:DC_AddOnShow', EngineRecord<string>>;
  'a:lstReturnAddOnShow'?: NestedRows<'b:DC_AddOnShow', EngineRecord<string>>;
  'a:lstReturnAddOnHotel'?: NestedRows<'b:DC_AddOnHotel', EngineRecord<string>>;
};

/** The product family for which suggestions are wanted: hotels, shows, parks, night life, transport. */
export type AddOnFamily = 'HO' | 'SH' | 'TP' | 'NC' | 'TR';

type AddOnRequest = RequestOf<
  ['memberid', 'device_id', 'ocuid', 'cardtypeid', 'nationalityid', 'otcid', 'deviceip']
> & { prodType: AddOnFamily };

/** Sends the record as its caller has built it; the engine takes any family here, not the outdoor park's alone. */
export const GetOutdoorTPBookingDetailAddOnList = (request: EngineRequest) =>
  sendForRows<AddOnListAnswer>('nodeGetBookingDetailAddOnList', request);

/** `deviceip` is the `a:IPAddress` that came when the product was added. */
export const GetBookingDetailAddOnList = (request: AddOnRequest) =>
  GetOutdoorTPBookingDetailAddOnList({
    memberID: request.memberid,
    DCTID: request.cardtypeid,
    device_id: request.device_id,
    OTCID: request.otcid,
    OCUID: request.ocuid,
    IP: request.deviceip,
    prodType: request.prodType,
    ...version,
    nationalityid: request.nationalityid,
  });

const REMOVE_FIELDS = ['otcsmid', 'productID', 'device_id', 'prefixcode', 'memberid', 'ispackage'] as const;

/** Takes a line group out of the cart; `prefixcode` is the family code of its card. */
export const RemoveFromCart = (request: RequestOf<typeof REMOVE_FIELDS> & RequestOf<['otcid']>) =>
  send<unknown>('RemoveTempCartTypeZ', {
    OTCID: request.otcid,
    ...pick(request, REMOVE_FIELDS),
    ...version,
  });

/** An HTML fragment for each product of the cart. */
export const GetTermsAndConditions = (request: RequestOf<['otcid', 'memberid', 'device_id']>) =>
  sendForRows<EngineRecord<'a:Value'>>('GetTermAndConditions', {
    ...pick(request, ['otcid', 'memberid', 'device_id']),
    langid: GetLanguageId(),
    ...version,
  });

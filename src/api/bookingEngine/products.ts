/*
 * Asks the booking engine for the lists from which a guest chooses: parks, night life, dining,
 * transport, shows and the outdoor park. A caller hands over a request, and `sendForRows` returns
 * the rows typed by the record beside it. The field lists serve twice: `RequestOf` derives the
 * request's type from them and `pick` takes the same names when the call is sent, so a name added
 * to a list reaches both.
 */
import {
  type EngineRequest,
  GetLanguageId,
  lowerCaseVersion,
  pick,
  type RequestOf,
  sendForRows,
  version,
} from './client';
import type { EngineRecord } from './records';

/** A bookable product of the parks, the night life, the restaurants or the cable car. */
export type ProductRecord = EngineRecord<
  | 'a:tpId'
  | 'a:PID'
  | 'a:tplDisplayDesc'
  | 'a:plDisplayDesc'
  | 'a:tpschTime'
  | 'a:tpImageURL'
  | 'a:plEventVenue'
  | 'a:prhmRate1'
  | 'a:pprdOriRate'
  | 'a:DCCode1'
  | 'a:tpType'
  | 'a:isWaitingRoom'
>;

/**
 * `as const` keeps the names as literal types; as a plain `string[]` they couldn't shape
 * `RequestOf`.
 */
const PRODUCT_FIELDS = [
  'memberid',
  'device_id',
  'cardtypeid',
  'nationalityid',
  'dpmid',
  'dcid',
  'exchangerate',
] as const;

/**
 * Fixes the procedure once and leaves the request for later. The language is read inside the inner
 * function, so it is that of the moment of the call, not of the module's loading.
 */
const listProducts = (procedure: string) => (request: RequestOf<typeof PRODUCT_FIELDS>) =>
  sendForRows<ProductRecord>(procedure, {
    language: GetLanguageId(),
    ...version,
    ...pick(request, PRODUCT_FIELDS),
  });

export const GetAllThemeParkProduct = listProducts('GetAllThemeParkProduct');
/** Night life. */
export const GetAllThemeParkProduct_Nocta = listProducts('GetAllThemeParkProduct_Nocta');
/** Dining and lifestyle. */
export const GetAllThemeParkProduct_FB = listProducts('GetAllThemeParkProduct_FB');
/** The cable car and other transport. */
export const GetAllTransportProduct = listProducts('GetAllTransportProduct');

export type ShowRecord = EngineRecord<
  | 'a:SID'
  | 'a:PID'
  | 'a:PPID'
  | 'a:slDisplayDesc'
  | 'a:svlDisplayDesc'
  | 'a:slReportDesc'
  | 'a:prhmRate1'
  | 'a:sImageURL'
  | 'a:sFloorPlan'
  | 'a:isWaitingRoom'
  | 'a:DCCode1'
>;

const SHOW_FIELDS = ['cardtypeid', 'nationalityid', 'dpmid', 'dcid', 'exchangerate'] as const;

/**
 * Spreads `lowerCaseVersion` where the product lists spread `version`, and sends neither member
 * nor session.
 */
export const GET_SHOWLIST = (request: RequestOf<typeof SHOW_FIELDS>) =>
  sendForRows<ShowRecord>('nodeGetShowList', {
    language: GetLanguageId(),
    ...lowerCaseVersion,
    ...pick(request, SHOW_FIELDS),
  });

/* The outdoor park has categories of guests, each with promotions, in place of a list of products. */

export type OutdoorParkCategoryRecord = EngineRecord<
  'a:IsMyKad' | 'a:tpId' | 'a:tpImageURL' | 'a:tplDisplayDesc' | 'a:tplMarketingDesc'
>;

/**
 * `PROMOTION_FIELDS` spreads this list, so a change here alters both outdoor-park requests.
 * Neither sends a version.
 */
const CATEGORY_FIELDS = ['dcid', 'dpmid', 'cardtypeid', 'nationalityid'] as const;

export const GetOTPDetails_MyKad = (request: RequestOf<typeof CATEGORY_FIELDS>) =>
  sendForRows<OutdoorParkCategoryRecord>('GetOTPDetails_MyKad', {
    ...pick(request, CATEGORY_FIELDS),
    language: GetLanguageId(),
  });

export type OutdoorParkPromotionRecord = EngineRecord<
  'a:plDisplayDesc' | 'a:tplOtherInfo' | 'a:prhmRate1' | 'a:tpId' | 'a:PID' | 'a:DCCode1'
>;

const PROMOTION_FIELDS = [...CATEGORY_FIELDS, 'isMyKad'] as const;

export const GetOTPThemePromotion = (request: RequestOf<typeof PROMOTION_FIELDS>) =>
  sendForRows<OutdoorParkPromotionRecord>('GetOTPThemePromotion', {
    ...pick(request, PROMOTION_FIELDS),
    language: GetLanguageId(),
  });

/* No screen asks for these yet; what to send is for their callers to know. */

export const GetBraxTicketCategoryV1 = (request: EngineRequest) =>
  sendForRows<object>('GetBraxTicketCategoryV1', request);

/**
 * The request goes out just as given: no language or version is added, and no field is dropped.
 */
export const GetBraxThemePromotionByFFTCIDV1 = (request: EngineRequest) =>
  sendForRows<object>('GetBraxThemePromotionByFFTCIDV1', request);

import type { AddToCartResult } from './addRoom';
import {
  type EngineDay,
  type EngineRequest,
  longDay,
  lowerCaseVersion,
  pick,
  type RequestOf,
  sendForRows,
  version,
} from './client';

/*
 * Both operations take lists with one element for each chosen ticket type, all in the same order, and
 * `typeno` is the number of these types.
 */

const SHARED_FIELDS = [
  'ppid',
  'memberid',
  'productID',
  'sellingprice',
  'device_id',
  'ocuid',
  'sschCode',
  'sschID',
  'totalNumberOfTickets',
  'pprdid',
  'typeno',
  'ptqmid',
  'cardtypeid',
  'exchangerate',
  'dcid',
  'nationalityid',
  'otcid',
] as const;

const SHOW_FIELDS = [...SHARED_FIELDS, 'pid', 'tictype', 'sstdesc'] as const;

export const AddSHItemToCart = (request: RequestOf<typeof SHOW_FIELDS> & { checkindate: EngineDay }) =>
  sendForRows<AddToCartResult>('NUVInsertMultProductValidTempCart', {
    checkindate: longDay(request.checkindate),
    ...pick(request, SHOW_FIELDS),
    type: 'SH',
    ...lowerCaseVersion,
  });

const TICKET_FIELDS = [...SHARED_FIELDS, 'dpmid'] as const;

type AddTicketRequest = RequestOf<typeof TICKET_FIELDS> & {
  checkindate: EngineDay;
  /** The chosen times of a combined ticket. */
  comboIds?: string;
};

export const AddTPItemToCart = (request: AddTicketRequest) =>
  sendForRows<AddToCartResult>('NUVInsertMultProductValidTempCart', {
    checkindate: longDay(request.checkindate),
    ...pick(request, TICKET_FIELDS),
    type: 'TP',
    ...version,
    comboIds: request.comboIds ?? '',
  });

/** Adds annual passes with the names of their holders; their form builds the record. */
export const InsertAnnualPassDetail = (request: EngineRequest) =>
  sendForRows<AddToCartResult>('InsertOTPAnnualPassTicket', request);

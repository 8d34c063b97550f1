/*
 * Asks the booking engine what the tickets of a chosen day cost, for shows, parks, night life,
 * transport and the outdoor park. Each request turns its day into text, adds the language and goes
 * through `sendForRates`, which puts the answer's rows through `ticketRateRows` before the caller
 * sees them.
 */
import { ticketRateRows } from '../../utils/engine/engineRows';
import {
  type EngineDay,
  type EngineRequest,
  GetLanguageId,
  longDay,
  pick,
  type RequestOf,
  sendForRows,
  shortDay,
  version,
} from './client';
import type { EngineRecord } from './records';

/**
 * `Rate` is the caller's claim about the rows: the cast below checks nothing at run time.
 */
async function sendForRates<Rate>(procedure: string, request: EngineRequest) {
  const answer = await sendForRows<Rate>(procedure, request);
  // A missing `result` stays missing, so a caller can still tell it from an empty list, which is
  // truthy and does go through `ticketRateRows`. The other fields of the answer pass unchanged.
  return { ...answer, result: answer.result && (ticketRateRows(answer) as Rate[]) };
}

/** The seat categories of a show. */
export type ShowRateRecord = EngineRecord<
  | 'b:ProductID'
  | 'b:pplDisplayDesc'
  | 'b:prhmRate1'
  | 'b:pprdOriRate2'
  | 'b:PPID'
  | 'b:PPRDID'
  | 'b:PID'
  | 'b:PTQMID'
  | 'b:SeatBalance'
  | 'b:sttCode'
>;

const SHOW_FIELDS = [
  'sid',
  'sschid',
  'cardtypeid',
  'memberid',
  'device_id',
  'nationalityid',
  'dpmid',
] as const;

/**
 * `showdate` stays out of `SHOW_FIELDS` because it must become text first, by `longDay`; ticket
 * rates use `shortDay`.
 */
export const GET_SHOWRATE = (request: RequestOf<typeof SHOW_FIELDS> & { showdate: EngineDay }) =>
  sendForRates<ShowRateRecord>('nodeGetShowRate', {
    showdate: longDay(request.showdate),
    language: GetLanguageId(),
    ...version,
    ...pick(request, SHOW_FIELDS),
  });

/** A ticket type or age group. */
export type TicketAgeGroupRate = EngineRecord<
  | 'b:pplDisplayDesc'
  | 'b:prhmRate1'
  | 'b:DCCode1'
  | 'b:ProductID'
  | 'b:PPRDID'
  | 'b:PPID'
  | 'b:PTQMID'
  | 'b:sschCode'
  | 'b:SeatBalance'
  | 'b:EventType'
>;

const TICKET_FIELDS = [
  'tpid',
  'sschid',
  'memberid',
  'device_id',
  'cardtypeid',
  'ocuid',
  'nationalityid',
  'dpmid',
] as const;

type TicketRateRequest = RequestOf<typeof TICKET_FIELDS> & { tpdate: EngineDay };

/**
 * Serves the procedures that differ in name alone. No version is sent, unlike for shows.
 */
const listTicketRates = (procedure: string) => (request: TicketRateRequest) =>
  sendForRates<TicketAgeGroupRate>(procedure, {
    ...pick(request, TICKET_FIELDS),
    tpdate: shortDay(request.tpdate),
    language: GetLanguageId(),
  });

export const GetTPRate = listTicketRates('GetTPRate');
export const GetAllRatesForTransport = listTicketRates('GetAllRatesForTransport');
export const GetAllRates_Nocta = listTicketRates('GetAllRates_Nocta');

/**
 * Needs `pid` besides the shared fields, so it can't come from `listTicketRates`.
 */
export const GetOutdoorTPRate = ({ pid, ...request }: TicketRateRequest & RequestOf<['pid']>) =>
  sendForRates<TicketAgeGroupRate>('GetOutdoorTPRate', {
    ...pick(request, TICKET_FIELDS),
    pid,
    tpdate: shortDay(request.tpdate),
    language: GetLanguageId(),
  });

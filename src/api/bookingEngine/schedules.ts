import { GetLanguageId, lowerCaseVersion, pick, type RequestOf, sendForRows, version } from './client';
import type { EngineRecord, NestedRows } from './records';

export type ShowScheduleRecord = EngineRecord<
  'a:SID' | 'a:PID' | 'a:svlDisplayDesc' | 'a:SSCHID' | 'a:sschCode' | 'a:sschDate' | 'a:sschTime'
>;

const SHOW_FIELDS = ['sid', 'memberid', 'device_id', 'cardtypeid'] as const;

/** The days and times of a show. */
export const GET_SHOWDATE = (request: RequestOf<typeof SHOW_FIELDS>) =>
  sendForRows<ShowScheduleRecord>('nodeGetShowDate', { ...lowerCaseVersion, ...pick(request, SHOW_FIELDS) });

/** The bookable days of a park, night-life, lifestyle or transport product. */
export type TicketScheduleRecord = EngineRecord<
  'a:tpId' | 'a:PID' | 'a:plDisplayDesc' | 'a:TPSCHID' | 'a:sschDate' | 'a:tpschTime' | 'a:tpschDuration'
> & {
  /** The times of a day whose `a:TPSCHID` is "0". */
  'a:TimeSlotList'?: NestedRows<
    'b:TimeSlotListData',
    EngineRecord<'b:tsldTPSCHID' | 'b:tsldsschCode' | 'b:tsldtpschTime'>
  >;
};

type ScheduleRequest = RequestOf<['sid', 'memberid', 'device_id']>;

/** `sid` is the product's `a:tpId`. */
export const GetTPDateForSID = ({ cardtypeid, ...request }: ScheduleRequest & RequestOf<['cardtypeid']>) =>
  sendForRows<TicketScheduleRecord>('GetTPDateForSID', {
    ...pick(request, ['sid', 'memberid', 'device_id']),
    dctid: cardtypeid,
    isWaitingRoomTest: 'true',
    ...version,
  });

export const GetDateForTransportProduct = (request: ScheduleRequest) =>
  sendForRows<TicketScheduleRecord>('GetDateForTransportProduct', {
    ...pick(request, ['sid', 'memberid', 'device_id']),
    ...lowerCaseVersion,
  });

/** `sid` is the `a:tpId` of an outdoor-park promotion. */
export const GetOutdoorTPSchedule = ({ sid, cardtypeid }: RequestOf<['sid', 'cardtypeid']>) =>
  sendForRows<TicketScheduleRecord>('GetOutdoorTPScheduler', {
    sid,
    dctid: cardtypeid,
    language: GetLanguageId(),
  });

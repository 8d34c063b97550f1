import type { Dayjs } from 'dayjs';
import { formatEngineTime, readEngineDate } from '../../utils/dates/bookingDates';
import type { ShowDate, TicketScheduleDate } from '../../utils/engine/engineRows';

/** A day for which tickets are sold. */
export type TicketDay = {
  day: Dayjs;
  /** Books the day, unless it has times with ids of their own. */
  scheduleId: string;
  scheduleCode?: string;
  /** Absent when the day is sold as a whole. */
  times?: TicketTime[];
};

/** The performances of a show have no ids: they are sold with their day. */
export type TicketTime = { id?: string; label: string };

/** The day that an engine date stands for; none for a text that is no date. */
const dayOf = (text: string | undefined) => readEngineDate(text)?.startOf('day');

export const readShowDays = (dates: ShowDate[]): TicketDay[] =>
  dates.flatMap((date) => {
    const day = dayOf(date['a:sschDate']);
    if (!day) return [];
    const times = date['a:sschTime'].map((time) => ({
      label: formatEngineTime(time),
    }));
    return [{ day, scheduleId: date['a:SSCHID'], scheduleCode: date['a:sschCode'], times }];
  });

export const readTicketDays = (dates: TicketScheduleDate[]): TicketDay[] =>
  dates.flatMap((date) => {
    const day = dayOf(date['a:sschDate'][0]);
    if (!day) return [];
    const times = date['a:TimeSlotList']?.map((slot) => ({
      id: slot.TPSCHID,
      label: slot.SCHTIME,
    }));
    return [{ day, scheduleId: date['a:TPSCHID'] ?? '', times }];
  });

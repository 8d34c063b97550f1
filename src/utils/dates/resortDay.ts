import dayjs from 'dayjs';
import { useEffect, useState } from 'react';

/** The resort's clock is eight hours ahead of UTC all year. */
const RESORT_OFFSET = 8 * 60 * 60_000;
const MINUTE = 60_000;

/** What the resort's clock shows at a moment, such as "2026-12-25T20:00:00". */
export const resortClock = (time = Date.now()) => new Date(time + RESORT_OFFSET).toISOString().slice(0, 19);

/** The moment at which the resort's clock shows such a time. */
export const resortMoment = (clock?: string) =>
  Date.parse(`${toResortTime(clock).slice(0, 19)}Z`) - RESORT_OFFSET;

/** Some answers have a blank before the time, or no seconds. */
const LOOSE_TIME = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d)(:\d\d)?/;

/** What the resort's clock shows at a time that an answer names: most name just that, some a moment in UTC. */
export function toResortTime(text = '') {
  const time = text.replace(LOOSE_TIME, (_, day, minutes, seconds = ':00') => `${day}T${minutes}${seconds}`);
  const moment = time.endsWith('Z') && Date.parse(time);
  return moment ? resortClock(moment) : time;
}

/**
 * The day it is at the resort, as the phone's own midnight of that date. A guest abroad may have another
 * date, but nights are booked by the resort's.
 */
export function resortToday(now = Date.now()) {
  const there = new Date(now + RESORT_OFFSET);
  return dayjs(new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate()));
}

/** The same, for a page that may stay open past midnight. */
export function useResortToday() {
  const [today, setToday] = useState(resortToday);
  useEffect(() => {
    const update = () =>
      setToday((shown) => {
        const current = resortToday();
        return current.isSame(shown) ? shown : current;
      });
    const timer = setInterval(update, MINUTE);
    return () => clearInterval(timer);
  }, []);
  return today;
}

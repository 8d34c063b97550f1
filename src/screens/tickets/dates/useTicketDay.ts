import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { getDateRoller } from '../../../utils/dates/bookingDates';
import { useResortToday } from '../../../utils/dates/resortDay';
import type { TicketDay, TicketTime } from '../ticketDays';

/** How the time of a newly chosen day is picked before the guest does. */
export type FirstTime = 'first' | 'only' | 'none';

function firstTime({ times = [] }: TicketDay, rule: FirstTime): TicketTime | undefined {
  const isPicked = rule === 'first' || (rule === 'only' && times.length === 1);
  return isPicked ? times[0] : undefined;
}

/** The engine may still list days that have passed. */
const firstOf = (days: TicketDay[], today: Dayjs) => days.find(({ day }) => !day.isBefore(today));

/** The chosen day with its time. Only the days on sale can be chosen. */
export function useTicketDay(days: TicketDay[], rule: FirstTime, startDay?: Dayjs) {
  const find = (day: Dayjs) => days.find((one) => one.day.isSame(day, 'day'));
  const choose = (day: TicketDay | undefined, from = day?.day) => ({
    day,
    time: day && firstTime(day, rule),
    labels: getDateRoller(from, day?.day ?? startDay),
  });
  const today = useResortToday();
  const first = firstOf(days, today);
  const [choice, setChoice] = useState(() => choose(startDay ? find(startDay) : (first ?? days[0])));
  const { day, time, labels } = choice;
  // The chosen day has passed while the page was open.
  if (first && day?.day.isBefore(today)) setChoice(choose(first));

  return {
    day,
    time,
    /** The days that roll by to the chosen one. */
    labels,
    isComplete: day !== undefined && (!day.times || time !== undefined),
    /** The calendar tells the day again whenever it is drawn anew: that keeps the time. */
    chooseDay: (date: Dayjs) => {
      const next = find(date);
      if (next && next !== day) setChoice(choose(next, day?.day));
    },
    chooseTime: (next: TicketTime) => setChoice({ ...choice, time: next }),
  };
}

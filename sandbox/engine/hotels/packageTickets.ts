import { type Answer, type Call, ok } from '../../adapter';
import { type Day, dateTime, nightsOf, packageDate, readDay } from '../days';
import { invalidStay, unknownProduct } from '../refusals';
import { bareRows, type Text, wordsFor } from '../wire';
import { findPlans, type RatePlan } from './ratePlans';
import { readStay } from './stayRequest';

/*
 * Tickets that come with a hotel package. Their operations answer in a plainer form than the others:
 * texts and lists as they are.
 */

const parkTicket: Text = { en: 'Theme Park Day Pass', zh: '主题乐园一日票' };
const parts: { name: Text; times: string[] }[] = [
  { name: { en: 'Sky Cinema', zh: '天空影院' }, times: ['10:00', '14:00', '17:00'] },
  { name: { en: 'Vantrel Cable Car', zh: 'Vantrel缆车' }, times: ['09:00'] },
];

/** When the park opens, and again for the evening, which combined tickets leave out. */
const SESSIONS = ['11:00', '18:00'];

/** The id of a session is its day and time in digits alone. */
const scheduleOf = (day: Day, session: string) => `${day} ${session}`.replace(/\D/g, '');
const slotId = (part: number, time: number) => String(101 + part * 100 + time);

/** The days on which the ticket of a package may be used. */
export function getTicketDates({ params }: Call): Answer {
  const [plan] = findPlans(params.ppid);
  const stay = readStay(params);
  if (!stay) return invalidStay();
  if (!plan?.ticket) return unknownProduct();
  const isCombined = plan.ticket === 'combined';
  const days = SESSIONS.slice(0, isCombined ? 1 : 2).flatMap((session) =>
    [...stay.nights, stay.to].map((day) => ({
      'a:ProductID': 'TP300201',
      'a:TPID': '201',
      'a:sttCode': 'DAY',
      'a:SSCHID': scheduleOf(day, session),
      'a:sschDate': packageDate(dateTime(day, session)),
    })),
  );
  const list = isCombined ? 'a:Value_lstComboBalance' : 'a:Value_lstEventBalance';
  return ok([{ 'a:TicketName': wordsFor(params)(parkTicket), [list]: days }]);
}

/** The times of each part of a combined ticket. */
export function getTicketTimes({ params }: Call): Answer {
  const day = readDay(params.showDate);
  if (!day || params.sschid !== scheduleOf(day, SESSIONS[0])) return unknownProduct();
  const words = wordsFor(params);
  return ok(
    parts.map(({ name, times }, part) => ({
      'a:SubItemName': words(name),
      'a:subSSCH': bareRows(
        times.map((time, index) => ({ 'a:SCEID': slotId(part, index), 'a:TimeDetail': time })),
      ),
    })),
  );
}

/** The tickets that a guest has picked with a package; nothing when the picked ones don't exist. */
export function pickedTickets(plan: RatePlan, from: Day, to: Day, scheduleId: string, slotIds: string[]) {
  const days = [...nightsOf(from, to), to];
  // Longer stays don't pick: their tickets are for the first day.
  const isPicked = (day: Day) => SESSIONS.some((session) => scheduleOf(day, session) === scheduleId);
  const day = scheduleId ? days.find(isPicked) : from;
  if (!day) return undefined;
  const count = 2;
  const tickets: { name: Text; day: Day; time?: string; count: number }[] = [
    { name: parkTicket, day, count },
  ];
  if (plan.ticket !== 'combined') return tickets;
  for (const [part, { name, times }] of parts.entries()) {
    const time = slotIds[part] ? times.find((_, index) => slotId(part, index) === slotIds[part]) : times[0];
    if (!time) return undefined;
    tickets.push({ name, day, time, count });
  }
  return tickets;
}

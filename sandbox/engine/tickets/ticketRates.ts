import { type Answer, type Call, ok, type Params, refuse } from '../../adapter';
import { CASH, IN_POINTS, type PayMode, POINTS, payModeOf } from '../currencies';
import { type Day, dateTime, readDay } from '../days';
import { rateFor } from '../rates';
import { unknownProduct } from '../refusals';
import { takenOf } from '../stock';
import { bareRows, engineRow, nestedRows, wordsFor } from '../wire';
import type { TicketGroup, TicketProduct } from './ticketProduct';
import { findProduct, openDays } from './tickets';

const POINTS_PER_MYR = 8;

export const ticketPrice = ({ price }: TicketGroup, mode: PayMode) =>
  mode === CASH ? price : Math.round(price * POINTS_PER_MYR);

/** A time of a day, or a whole day of a show. */
export type Schedule = { product: TicketProduct; day: Day; slot: number };

export const scheduleId = ({ product, day, slot }: Schedule) =>
  `${product.id}${day.replaceAll('-', '')}${slot}`;

/** Shows sell days, however many performances they have. */
export const slotsOf = ({ list, times }: TicketProduct) => (list === 'shows' ? times.slice(0, 1) : times);

export function findSchedule(productId: string | undefined, day: Day | undefined, id: string | undefined) {
  const product = findProduct(productId);
  if (!product || !day || !openDays(product).includes(day)) return undefined;
  const slot = slotsOf(product).findIndex((_, index) => scheduleId({ product, day, slot: index }) === id);
  return slot < 0 ? undefined : { product, day, slot };
}

const planOf = ({ product, slot }: Schedule, group: number) => `ticket ${product.id} ${group} ${slot}`;
export const seatUnit = (schedule: Schedule, group: number) => `${planOf(schedule, group)} ${schedule.day}`;

/** The schedule and price group behind a rate that was given out. */
export function readPlan(planId: string, day: Day) {
  const [kind, productId, group, slot] = planId.split(' ');
  const product = kind === 'ticket' ? findProduct(productId) : undefined;
  return product && { product, day, slot: Number(slot), group: Number(group) };
}

export function freeSeats(schedule: Schedule, group: number) {
  const { product, day, slot } = schedule;
  if (product.isSoldOut?.(day, slot)) return 0;
  return Math.max(0, product.groups[group].seats - takenOf(seatUnit(schedule, group)));
}

/** The id of a time within a combined ticket. */
export const partId = (part: number, time: number) => String((part + 1) * 10 + time + 1);

/** What every rate has besides; "0" and "0.00" stand for what isn't used. */
const otherMembers = ({ isAnnualPass }: TicketProduct, mode: PayMode) => ({
  TPADID: 136_915,
  OriginalOTCSID: 0,
  ppdValidNightQty: isAnnualPass ? 365 : 1,
  prhmTierSeq: 1,
  prhmRate2: '0.00',
  prhmRate3: '0.00',
  prhmPMID1: mode,
  prhmDPMID2: 0,
  prhmDPMID3: 0,
  prhmDCID1: mode === IN_POINTS ? 6 : 1,
  prhmDCID2: 0,
  prhmDCID3: 0,
});

/** Requests for ticket rates name no currency: cash rates are in MYR, and the app converts them. */
function rateRows(schedule: Schedule, params: Params) {
  const words = wordsFor(params);
  const mode = payModeOf(params);
  const { product, day, slot } = schedule;
  return product.groups.map((group, index) => {
    const amount = ticketPrice(group, mode);
    const rate = rateFor({ planId: planOf(schedule, index), day, mode, amount });
    return {
      ...engineRow(
        {
          ProductID: product.productId,
          pplDisplayDesc: words(group.name),
          prhmRate1: group.hidesPrice ? '' : amount.toFixed(2),
          pprdOriRate1: amount.toFixed(2),
          pprdOriRate2: amount.toFixed(2),
          DCCode1: mode === IN_POINTS ? POINTS : 'MYR',
          PPID: `${product.id}${index}`,
          PPRDID: rate.id,
          PID: product.id,
          PTQMID: `${product.id}${index}`,
          SeatBalance: freeSeats(schedule, index),
          sttCode: `S${index + 1}`,
          sschCode: `${product.id}-${slot + 1}`,
          EventType: group.parts ? 1 : 0,
          TPSCHID: scheduleId(schedule),
          dtShowDate: dateTime(day),
          tpttlDisplayDesc: words(group.name),
          ...otherMembers(product, mode),
        },
        'b:',
      ),
      comboItemSchedule:
        group.parts?.map(({ name, times }, part) => ({
          'a:subEventName': words(name),
          'a:lstSubEventSchedules': bareRows(
            times.map((time, at) => ({ 'a:TimeDetail': time, 'a:ComboID': partId(part, at) })),
          ),
        })) ?? '',
    };
  });
}

/**
 * The prices of a day and time. Shows name their product "sid", all others "tpid". Those of shows and indoor parks
 * come as a list within the only row.
 */
export function getTicketRates({ params }: Call): Answer {
  const day = readDay(params.tpdate ?? params.showdate);
  const schedule = findSchedule(params.tpid ?? params.sid, day, params.sschid);
  if (!schedule) return unknownProduct();
  if (schedule.product.isCashOnly && payModeOf(params) === IN_POINTS)
    return refuse('These tickets can’t be paid with points.', '此门票不可使用积分支付。');
  const rows = rateRows(schedule, params);
  const inList = (lists: Record<string, object | string>) =>
    ok([engineRow({ lstPackageRates: nestedRows('b:DC_PackageComm', []), ...lists })]);
  if (schedule.product.list === 'shows') return inList({ lstShowRates: nestedRows('b:DC_ShowRate', rows) });
  if (schedule.product.list === 'parks') return inList({ lstTPRates: nestedRows('b:DC_TPRate', rows) });
  return ok(rows);
}

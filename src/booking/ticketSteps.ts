import type { Dayjs } from 'dayjs';
import type { ProductRecord, ShowRecord } from '../api/bookingEngine/products';
import { readText } from '../api/bookingEngine/records';
import { BOOKING_STACK_NAV } from '../navigation/routes';
import { formatEngineTime, readEngineDate } from '../utils/dates/bookingDates';
import type { ShowDate, TicketScheduleDate } from '../utils/engine/engineRows';
import type { PreparedRoute } from './bookingSteps';

/*
 * From a product to the choice of its day, wherever the product was found: in its list, on a content page or
 * among the cart's suggestions.
 */

/** A show as its next pages present it. */
type ShownShow = {
  productId: string;
  header: string;
  location: string;
  startDate: string;
  sid: string;
  floorplan?: string;
  /** The day to begin with, as the engine writes it. */
  suggestedDay?: string;
};

type SeatRequest = { sid: string; showdate: Dayjs; sschid: string };

export const toShownShow = (show: ShowRecord): Omit<ShownShow, 'sid'> => ({
  productId: readText(show, 'a:PID'),
  header: readText(show, 'a:slDisplayDesc'),
  location: readText(show, 'a:svlDisplayDesc'),
  startDate: readText(show, 'a:slReportDesc'),
});

/** A show with one day goes on to its seats, any other to the choice of a day. */
export async function stepAfterShow(
  { sid, suggestedDay, ...show }: ShownShow,
  days: ShowDate[],
  getRates: (request: SeatRequest) => Promise<object[]>,
): Promise<PreparedRoute> {
  if (days.length > 1)
    return {
      route: BOOKING_STACK_NAV.showsDateTab,
      params: { ...show, sid, suggestedDay, showdateResult: days },
    };

  const [only] = days;
  // The engine's days have no zone: they are days of the resort, as the member's phone counts them.
  const day = readEngineDate(only?.['a:sschDate'])?.startOf('day');
  if (!day) throw new Error('The show has no day.');
  const rates = await getRates({ sid, showdate: day, sschid: only['a:SSCHID'] });
  return {
    route: BOOKING_STACK_NAV.showsTicketTab,
    params: {
      ...show,
      sid,
      selectedDate: day.toDate(),
      selectedTime: formatEngineTime(only['a:sschTime'][0]),
      sschCode: only['a:sschCode'],
      sschID: only['a:SSCHID'],
      showrateResult: rates,
    },
  };
}

/** Opens the days of any other ticket. */
export const toTicketDates = (
  product: ProductRecord,
  tpDate: TicketScheduleDate[],
  tpList: ProductRecord[],
) => ({
  productId: readText(product, 'a:PID'),
  header: readText(product, 'a:tplDisplayDesc'),
  sid: readText(product, 'a:tpId'),
  ticketDescription: readText(product, 'a:plDisplayDesc'),
  ticketTime: readText(product, 'a:tpschTime'),
  isSpecialEvent: false,
  isCombo: false,
  isAddon: false,
  tpDate,
  tpList,
});

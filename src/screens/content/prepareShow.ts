import { GET_SHOWLIST, type ShowRecord } from '../../api/bookingEngine/products';
import { readText } from '../../api/bookingEngine/records';
import { GET_SHOWDATE } from '../../api/bookingEngine/schedules';
import type { EngineCurrency, EngineMember } from '../../api/bookingEngine/session';
import { GET_SHOWRATE } from '../../api/bookingEngine/ticketRates';
import { ask, BookingFailure, type PreparedRoute } from '../../booking/bookingSteps';
import i18n from '../../i18n/i18n';
import { BOOKING_STACK_NAV } from '../../navigation/routes';
import { formatEngineTime, readEngineDate } from '../../utils/bookingDates';
import { getShowDates, type ShowDate } from '../../utils/engineRows';

type ShowBooking = {
  sid: string;
  floorPlan?: string;
  member: EngineMember;
  /** `dpmid` is "2" while the member pays with points. */
  currency: Pick<EngineCurrency, 'dpmid' | 'dcid' | 'exchangerate'>;
};

const wentWrong = () => new BookingFailure(i18n.t('shows_text'), i18n.t('auth.went_wrong'));
const FAILURES = { lost: wentWrong, refused: wentWrong };

/** A show with one day goes on to its seats, any other to the choice of a day. */
export async function prepareShow({ sid, floorPlan, member, currency }: ShowBooking): Promise<PreparedRoute> {
  const shows = await ask(GET_SHOWLIST({ ...member, ...currency }), {
    lost: wentWrong,
    refused: () => new BookingFailure(i18n.t('error.defaultErrorMessage')),
  });
  if (!sid) throw new BookingFailure('OOps', '', true);

  const schedule = await ask(GET_SHOWDATE({ ...member, sid }), FAILURES);
  const days = getShowDates(schedule);
  if (days.length === 0) throw wentWrong();
  const show = shows.result.find((row) => readText(row, 'a:SID') === days[0]['a:SID']);
  if (!show) throw new BookingFailure(i18n.t('shows_text'), i18n.t('invalid_expired_show_text'));

  const shared = {
    productId: show['a:PID'],
    header: show['a:slDisplayDesc'],
    location: show['a:svlDisplayDesc'],
    startDate: show['a:slReportDesc'],
    floorplan: floorPlan,
  };
  if (days.length === 1) return toSeats(show, days[0], { shared, member, currency });
  return {
    route: BOOKING_STACK_NAV.showsDateTab,
    params: { ...shared, priceInCurrency: show['a:prhmRate1'], sid, showdateResult: days },
  };
}

type Known = Pick<ShowBooking, 'member' | 'currency'> & { shared: object };

async function toSeats(
  show: ShowRecord,
  day: ShowDate,
  { shared, member, currency }: Known,
): Promise<PreparedRoute> {
  // The engine's days have no zone: they are days of the resort, as the member's phone counts them.
  const date = readEngineDate(day['a:sschDate']);
  if (!date) throw wentWrong();
  const rates = await ask(
    GET_SHOWRATE({
      ...member,
      sid: readText(show, 'a:SID'),
      showdate: date,
      sschid: day['a:SSCHID'],
      dpmid: currency.dpmid === '2' ? '2' : '1',
    }),
    FAILURES,
  );
  return {
    route: BOOKING_STACK_NAV.showsTicketTab,
    params: {
      ...shared,
      sid: show['a:SID'],
      selectedDate: date.startOf('day').toDate(),
      selectedTime: formatEngineTime(day['a:sschTime'][0]),
      sschCode: day['a:sschCode'],
      sschID: day['a:SSCHID'],
      showrateResult: rates.result,
    },
  };
}

/*
 * Turns a show id into the route and params of the next booking step. It asks the engine for the
 * show list, then for the days of the show, and looks up the show of the first day in the list.
 * `stepAfterShow` gets the show and its days, with a callback that asks for the rates. A missing
 * id, day or show is thrown as a `BookingFailure`.
 */
import { GET_SHOWLIST } from '../../api/bookingEngine/products';
import { readText } from '../../api/bookingEngine/records';
import { GET_SHOWDATE } from '../../api/bookingEngine/schedules';
import type { EngineCurrency, EngineMember } from '../../api/bookingEngine/session';
import { GET_SHOWRATE } from '../../api/bookingEngine/ticketRates';
import { ask, BookingFailure, type PreparedRoute } from '../../booking/bookingSteps';
import { stepAfterShow, toShownShow } from '../../booking/ticketSteps';
import i18n from '../../i18n/i18n';
import { getShowDates } from '../../utils/engine/engineRows';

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
  // Checked after the list, so a lost list is told first; the `true` makes the page close.
  if (!sid) throw new BookingFailure('OOps', '', true);

  const schedule = await ask(GET_SHOWDATE({ ...member, sid }), FAILURES);
  const days = getShowDates(schedule);
  if (days.length === 0) throw wentWrong();
  // `days[0]` exists because an empty schedule has already thrown above.
  const show = shows.result.find((row) => readText(row, 'a:SID') === days[0]['a:SID']);
  if (!show) throw new BookingFailure(i18n.t('shows_text'), i18n.t('invalid_expired_show_text'));

  const shown = { ...toShownShow(show), floorplan: floorPlan, sid };
  // The rates are asked with '2' or '1' and nothing else: a `dpmid` of '3' goes to the list as it
  // is, but to the rates as '1'.
  const dpmid = currency.dpmid === '2' ? '2' : '1';
  return stepAfterShow(shown, days, async (request) => {
    const rates = await ask(GET_SHOWRATE({ ...member, ...request, dpmid }), FAILURES);
    return rates.result;
  });
}

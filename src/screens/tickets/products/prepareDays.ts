/*
 * Asks for the dates of one product and turns them into the parameters of the flow's date screen.
 * It is no hook, so it takes its texts from i18n and the member from the store directly; failures
 * are BookingFailures for takeStep to show.
 */
import type { ProductRecord } from '../../../api/bookingEngine/products';
import { readText } from '../../../api/bookingEngine/records';
import { ask, BookingFailure } from '../../../booking/bookingSteps';
import { toTicketDates } from '../../../booking/ticketSteps';
import i18n from '../../../i18n/i18n';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { engineMember } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { getTPDates } from '../../../utils/engine/engineRows';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import type { ProductFlow } from '../flows';

/** Finds the days on which a product is sold, and gives the function that opens the choice of one. */
export async function prepareDays(flow: ProductFlow, product: ProductRecord, products: ProductRecord[]) {
  const title = i18n.t(flow.title);
  const wentWrong = () => new BookingFailure(title, i18n.t('auth.went_wrong'));
  const request = { ...engineMember(store.getState()), sid: readText(product, 'a:tpId') };
  const answer = await ask(flow.listDates(request), {
    lost: wentWrong,
    refused: (refusal) => new BookingFailure(title, getErrorMessage(refusal)),
  });
  const days = getTPDates(answer);
  // An answer without days counts as a failure. Throwing here, before the opening function is
  // returned, keeps the guest from a date screen with nothing to choose.
  if (days.length === 0) throw wentWrong();
  return () => addToBookingStack(bookingStep(flow.datesRoute, toTicketDates(product, days, products)));
}

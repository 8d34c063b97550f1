import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { requiredProfileUpdate } from '../../../services/bookingPrompts';
import { store } from '../../../store/store';
import type { ChosenTickets } from '../addTickets';
import type { TicketSelectionParams } from '../params';
import { readRate } from '../ticketRates';

const A_YEAR = 365;

/**
 * Only the outdoor park sells annual passes. They are told by the days for which they are valid: their names depend on the
 * language.
 */
export const isAnnualPass = ({ ticketType, ticketAgeGroup }: TicketSelectionParams) =>
  Boolean(ticketType) && ticketAgeGroup.some((rate) => Number(readRate(rate, 'ppdValidNightQty')) >= A_YEAR);

/** Opens the form for the holders of as many passes as were chosen. */
export function askForHolders(
  { productId, ticketAgeGroup, timeSlot }: TicketSelectionParams,
  { rate, count }: ChosenTickets,
) {
  if (requiredProfileUpdate(store.getState().user.profile, true)) return;
  addToBookingStack(
    bookingStep(BOOKING_STACK_NAV.AnnualPassDetailTab, {
      productId,
      ticketAgeGroup: ticketAgeGroup.filter((row) => readRate(row, 'PPRDID') === rate.pprdid),
      tpscTime: timeSlot?.TPSCTIME ?? '',
      tpscDuration: timeSlot?.TPSCDURATION ?? '',
      totalNumberOfPasses: count,
    }),
  );
}

import type { TicketAgeGroupRate } from '../../../api/bookingEngine/ticketRates';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { requiredProfileUpdate } from '../../../services/bookingPrompts';
import { store } from '../../../store/store';
import type { ChosenTickets } from '../addTickets';
import type { TicketSelectionParams } from '../params';
import { readRate } from '../ticketRates';

/** Only the rates of annual passes have an id of their details; "0" stands for none. */
export const isAnnualPass = (rates: TicketAgeGroupRate[]) =>
  rates.some((rate) => Number(readRate(rate, 'TPADID')) > 0);

/** Opens the form for the holders of as many passes as were chosen. */
export function askForHolders(
  { productId, ticketAgeGroup, ticketTime, timeSlot }: TicketSelectionParams,
  { rate, count }: ChosenTickets,
) {
  if (requiredProfileUpdate(store.getState().user.profile, true)) return;
  addToBookingStack(
    bookingStep(BOOKING_STACK_NAV.AnnualPassDetailTab, {
      productId,
      ticketAgeGroup: ticketAgeGroup.filter((row) => readRate(row, 'PPRDID') === rate.pprdid),
      tpscTime: timeSlot?.TPSCTIME ?? ticketTime ?? '',
      tpscDuration: timeSlot?.TPSCDURATION ?? '',
      totalNumberOfPasses: count,
    }),
  );
}

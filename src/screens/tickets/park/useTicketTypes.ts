/*
 * Runs the two requests behind the ticket types. showPromotions asks for the promotions of a
 * category and writes them into the params of the current route; showDays asks for the schedule of
 * a promotion and opens the choice of a date. Both do their work inside takeStep and return a
 * function that changes the screen, so a failed request changes nothing. A ref remembers the terms
 * under which the promotions were fetched, and they are fetched again when the screen regains
 * focus under other terms.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { GetOTPThemePromotion } from '../../../api/bookingEngine/products';
import { GetOutdoorTPSchedule } from '../../../api/bookingEngine/schedules';
import { ask, BookingFailure } from '../../../booking/bookingSteps';
import { readPromotion, type TicketCategory, type TicketPromotion } from '../../../booking/parkSteps';
import { priceTerms } from '../../../booking/useAnswerInFront';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { engineMember, ticketCurrency } from '../../../services/engine/engineMember';
import { useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { getTPDates } from '../../../utils/engine/engineRows';
import type { TicketTypeParams } from '../params';
import { useTicketStep } from '../useTicketStep';

/** From the categories of the outdoor park to the promotions of one, and from there to the choice of a day. */
export function useTicketTypes(params: TicketTypeParams) {
  const { t, i18n } = useTranslation();
  const { setParams } = useNavigation<{ setParams: (params: Partial<TicketTypeParams>) => void }>();
  const { isPreparing, takeStep } = useTicketStep('theme_parks');
  const isFocused = useIsFocused();
  /** What the names and prices of the promotions depend on. */
  const terms = useAppSelector((state) => `${priceTerms(state)} ${i18n.language}`);
  // A ref, as writing to it needs no new render. It starts with the terms of the first render, so
  // the first focus finds no difference and asks for nothing.
  const shownTerms = useRef(terms);

  // The engine's own words are of no help here.
  const wentWrong = () => new BookingFailure(t('theme_parks'), t('auth.went_wrong'));
  // A lost answer and a refusal end in the same message. These are functions, so the texts are
  // made only when something fails.
  const failures = { lost: wentWrong, refused: wentWrong };

  // Serves both a press on a category and the renewal of prices, so the two can't drift apart.
  const showPromotions = (category: TicketCategory) =>
    takeStep(async () => {
      const state = store.getState();
      const { result } = await ask(
        GetOTPThemePromotion({
          ...engineMember(state),
          ...ticketCurrency(state),
          isMyKad: category.isMyKad,
        }),
        failures,
      );
      return () => {
        // These are the terms of the render from which the request started. If they change while
        // the answer is on its way, the ref differs from the new ones and the next focus asks
        // again. After a failure this line isn't reached, which has the same effect.
        shownTerms.current = terms;
        // setParams merges, so the header, time and other facts about the park stay in the route,
        // where showDays needs them.
        setParams({
          isTicketCategory: false,
          fromBookingScreen: false,
          selectedTicketCategory: category,
          ticketPromotions: result.map((row) => readPromotion(row, category)),
        });
      };
    });

  const { selectedTicketCategory } = params;
  // An effect event sees the latest terms and category, though the effect below depends on the
  // focus alone.
  const renewPrices = useEffectEvent(() => {
    // Without a chosen category there are no promotions to renew.
    if (selectedTicketCategory && terms !== shownTerms.current) showPromotions(selectedTicketCategory);
  });
  // Points may have been chosen, or given up, on the pages that follow.
  useEffect(() => {
    if (isFocused) renewPrices();
  }, [isFocused]);

  const showDays = (promotion: TicketPromotion) =>
    takeStep(async () => {
      const state = store.getState();
      const answer = await ask(
        GetOutdoorTPSchedule({ ...engineMember(state), sid: promotion.tpid }),
        failures,
      );
      const tpDate = getTPDates(answer);
      // A schedule without dates counts as a failure: thrown here, it keeps the date screen from
      // opening with nothing to choose.
      if (tpDate.length === 0) throw wentWrong();
      // The facts about the park come from the route, those about the ticket from the pressed
      // promotion.
      const { ticketHeader, ticketDescription, ticketTime, isSpecialEvent, isCombo } = params;
      return () =>
        addToBookingStack(
          bookingStep(BOOKING_STACK_NAV.themeparkDateTab, {
            productId: promotion.pid,
            tickets: selectedTicketCategory,
            header: ticketHeader,
            sid: promotion.tpid,
            ticketDescription,
            ticketTime,
            ticketType: promotion.type,
            ticketName: promotion.header,
            isSpecialEvent,
            isCombo,
            isAddon: false,
            tpDate,
            isOutdoorThemePark: true,
          }),
        );
    });

  return { isPreparing, showPromotions, showDays };
}

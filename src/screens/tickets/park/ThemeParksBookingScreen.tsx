/*
 * Lists the theme parks and prepares the next screen for the one that is pressed. A press on a
 * card only stores the park, which brings up the reminder as an overlay; confirming it calls
 * openPark. There parkKind decides between asking for categories and preparing days, and either
 * way the step runs inside takeStep, whose isPreparing goes to the list page.
 */
import { useState } from 'react';
import {
  GetAllThemeParkProduct,
  GetOTPDetails_MyKad,
  type ProductRecord,
} from '../../../api/bookingEngine/products';
import { ask, BookingFailure } from '../../../booking/bookingSteps';
import { parkKind, toTicketTypes } from '../../../booking/parkSteps';
import i18n from '../../../i18n/i18n';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { engineMember, ticketCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { TICKET_FLOWS } from '../flows';
import { ProductListPage } from '../products/ProductListPage';
import { prepareDays } from '../products/prepareDays';
import { ProductCard } from '../products/productScreens';
import { useProducts } from '../products/useProducts';
import { useTicketStep } from '../useTicketStep';
import { MyKadReminder } from './MyKadReminder';

const flow = TICKET_FLOWS.themePark;

export function ThemeParksBookingScreen() {
  const list = useProducts(flow, GetAllThemeParkProduct);
  const { isPreparing, takeStep } = useTicketStep(flow.title);
  /** Waits until the guest has read the reminder. */
  const [chosenPark, setChosenPark] = useState<ProductRecord>();

  // The park is cleared before the step starts, so the reminder is gone while the next screen is
  // prepared. Cancelling clears it too, but starts no step.
  const openPark = (park: ProductRecord) => {
    setChosenPark(undefined);
    takeStep(async () => {
      const kind = parkKind(park);
      if (kind === 'byCategory') return prepareCategories(park);
      if (kind === 'byDay') return prepareDays(flow, park, list.products);
      throw new Error('The app doesn’t know how this park is sold.');
    });
  };

  return (
    <ProductListPage
      flow={flow}
      list={list}
      isPreparing={isPreparing}
      overlay={
        chosenPark && (
          <MyKadReminder onCancel={() => setChosenPark(undefined)} onConfirm={() => openPark(chosenPark)} />
        )
      }
    >
      {list.products.map((park, index) => (
        <ProductCard key={index} product={park} onPress={setChosenPark} />
      ))}
    </ProductListPage>
  );
}

/** Finds the categories of a park, and gives the function that opens them. */
async function prepareCategories(park: ProductRecord) {
  // Read from the store when the step runs, so the request carries the member and the currency of
  // that moment and not those of an earlier render.
  const state = store.getState();
  const fail = (text: string) => new BookingFailure(i18n.t(flow.title), text);
  const { result } = await ask(GetOTPDetails_MyKad({ ...engineMember(state), ...ticketCurrency(state) }), {
    lost: () => fail(i18n.t('auth.went_wrong')),
    refused: (refusal) => fail(getErrorMessage(refusal)),
  });
  // Nothing is opened here: the caller gets a function, and toTicketTypes runs only when that is
  // called. If the request fails, ask throws before this line and no function exists.
  return () => addToBookingStack(bookingStep(BOOKING_STACK_NAV.ticketTypeTab, toTicketTypes(park, result)));
}

import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { type RootState, store } from '../store/store';

/** The currency and the way to pay, on which every price of the engine depends. */
export const priceTerms = ({ home }: RootState) => `${home.isPaymentByVP} ${home.dcid} ${home.dpmid}`;

/** Asks the engine for prices, and again when the guest pays in another way by the time they can be shown. */
export async function askForPrices<Answer>(
  ask: () => Promise<Answer>,
  untilShown = async () => {},
): Promise<Answer> {
  const terms = priceTerms(store.getState());
  const answer = ask();
  await answer.catch(() => undefined);
  await untilShown();
  return priceTerms(store.getState()) === terms ? answer : askForPrices(ask, untilShown);
}

/**
 * Gives a function that asks for the prices which a page shows, or opens the next one with. The answer comes once the
 * guest looks at the page: it moves nobody who has gone elsewhere, and those who come back find it.
 */
export function useAnswerInFront() {
  const page = useContext(NavigationContext);
  return useCallback(
    <Answer>(ask: () => Promise<Answer>) =>
      askForPrices(ask, async () => {
        if (!page || page.isFocused()) return;
        await new Promise<void>((resolve) => {
          const stopListening = page.addListener('focus', () => {
            stopListening();
            resolve();
          });
        });
      }),
    [page],
  );
}

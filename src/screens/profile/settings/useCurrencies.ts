import { useCallback, useEffect, useState } from 'react';
import { startNewCart } from '../../../booking/cart';
import { closeBookingPages } from '../../../navigation/bookingStack';
import { goBack } from '../../../navigation/goTo';
import {
  applyPreferredCurrency,
  type Currency,
  DEFAULT_CURRENCY,
  setPreferredCurrency,
} from '../../../services/engine/currency';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { POINTS } from '../../../utils/money/currency';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

const currencyInForce = () => store.getState().home.dccode;

/** The currencies that a member can choose from: the default alone while the booking engine can't tell. */
export function useCurrencies() {
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const [isLoading, setIsLoading] = useState(true);
  const [currencies, setCurrencies] = useState<Currency[]>();

  const load = useCallback(async () => {
    const isCurrent = begin();
    const before = currencyInForce();
    setIsLoading(true);
    const found = await applyPreferredCurrency(dispatch, isCurrent);
    if (!isCurrent()) return;
    if (currencyInForce() !== before) closeBookingPages();
    // Points pay for a booking; they are no currency to choose.
    setCurrencies(found?.filter(({ dccode }) => dccode !== POINTS));
    setIsLoading(false);
  }, [dispatch, begin]);
  useEffect(() => void load(), [load]);

  function choose(currency: Currency) {
    if (currency.dccode !== currencyInForce()) {
      // A cart holds prices of one currency.
      startNewCart();
      closeBookingPages();
    }
    // A phone that can't store it uses the currency until the app ends.
    setPreferredCurrency(dispatch, currency).catch(() => undefined);
    goBack();
  }

  return {
    isLoading,
    hasFailed: !isLoading && !currencies,
    currencies: currencies ?? [DEFAULT_CURRENCY],
    reload: load,
    choose,
  };
}

/*
 * Loads a flow's list and reports it with a status of loading, failed or ready. A load secures the
 * engine session first and reads member and currency from the store only then, so that anything
 * dispatched on the way is taken in. It runs on mounting, on a change of payment or language, and
 * when a screen calls reload.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { priceTerms } from '../../../booking/useAnswerInFront';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { useClosePage } from '../../../navigation/useClosePage';
import { showBookingSystemBusyErrorScreen } from '../../../services/bookingPrompts';
import { engineMember, ticketCurrency } from '../../../services/engine/engineMember';
import { ensureEngineSession, SET_PAYMENT_BY_VP } from '../../../services/engine/engineSession';
import { useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { ListProducts, TicketFlow } from '../flows';

/** The products of a flow in what the guest pays with: another choice of that, anywhere, loads them again. */
export function useProducts<Product>({ title }: TicketFlow, listProducts: ListProducts<Product>) {
  const { t, i18n } = useTranslation();
  const showMessage = useBookingMessage('app');
  const { isFocused } = useNavigation();
  const beginLoad = useLatestOnly();
  const closePage = useClosePage();
  const [products, setProducts] = useState<Product[]>([]);
  const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>('loading');

  const tell = (text: string, isRefused: boolean) => {
    const { isPaymentByVP } = store.getState().home;
    // Closing a refusal while paying by VP switches that payment off, which makes the list load
    // again in the other one. After any other failure, closing the message closes the page.
    const onClose = () =>
      isRefused && isPaymentByVP ? SET_PAYMENT_BY_VP(store.dispatch, false) : closePage();
    showMessage({ header: t(title), text, button: t('ok_text'), onClose });
  };

  const load = async () => {
    // Loads can overlap. The check belongs to this one, so a late answer to an older load changes
    // neither products nor status.
    const isWanted = beginLoad();
    setStatus('loading');
    const fail = (showReason: () => void) => {
      if (!isWanted()) return;
      setProducts([]);
      setStatus('failed');
      // Other screens may lie over the list, which then waits with its failure until the guest comes back.
      if (isFocused()) showReason();
    };
    try {
      if (!(await ensureEngineSession(store.dispatch))) return fail(showBookingSystemBusyErrorScreen);
      const state = store.getState();
      const answer = await listProducts({ ...engineMember(state), ...ticketCurrency(state) });
      if (!isTrue(answer.success)) return fail(() => tell(getErrorMessage(answer), true));
      // The text is not shown: the throw only leads to the catch below, which tells the general
      // one. An empty array is truthy and passes as a ready list.
      if (!answer.result) throw new Error('The booking engine sent no list.');
      if (!isWanted()) return;
      setProducts(answer.result);
      setStatus('ready');
    } catch {
      fail(() => tell(t('auth.went_wrong'), false));
    }
  };

  const payment = useAppSelector(priceTerms);
  // The effect calls the load of the latest render, with its title and language, without depending
  // on load, which is a new function on every render.
  const reload = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: prices and names are those of the payment and the language
  useEffect(() => void reload(), [payment, i18n.language]);

  return { status, products, reload: load };
}

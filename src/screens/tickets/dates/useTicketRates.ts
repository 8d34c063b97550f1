/*
 * Fetches the rates for one wish and decides what the guest sees afterwards. A load first ensures
 * an engine session, then sends the flow's request together with the member and currency from the
 * store. Whatever comes of it is turned into one showOutcome, which runs only if the load is still
 * wanted. Rows go to the caller's callback, and anything else becomes a message.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { engineMember, ticketCurrency } from '../../../services/engine/engineMember';
import { ensureEngineSession, renewEngineSession } from '../../../services/engine/engineSession';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage, isServerError } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { useRetryLater } from '../../../utils/waiting/useRetryLater';
import type { TicketFlow } from '../flows';

/** What the rates are wanted for. */
type RatesWish = { tpid: string; pid: string; tpdate: Date; sschid: string };

/** A fresh session may help. A cart would be lost with the old one. */
const renewSession = () => {
  if (!store.getState().home.otcid) renewEngineSession(store.dispatch);
};

/** Asks for the rates of a day and time, and tells the guest when there are none. */
export function useTicketRates(flow: TicketFlow) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginLoad = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const retryLater = useRetryLater();
  const [isLoading, setIsLoading] = useState(false);

  const loadRates = async (wish: RatesWish, showRates: (rows: object[]) => void) => {
    const isWanted = beginLoad();
    const header = t(flow.title);
    // For requests that threw. Without retriesRates the guest gets a general message, and closing
    // it leads to renewSession if the flow asks for that. With it, a server error offers to repeat
    // the same wish with the same callback, while other failures only get a message.
    const tellLost = (failure: unknown) => {
      if (!flow.retriesRates)
        return showMessage({
          header,
          text: t('auth.went_wrong'),
          onClose: flow.renewsSession ? renewSession : undefined,
        });
      if (!isServerError(failure)) return showMessage({ header, text: t('error_occurred_text') });
      const onClose = retryLater(() => loadRates(wish, showRates));
      showMessage({ header, text: t('connectionLost'), button: t('retry_text'), onClose });
    };

    setIsLoading(true);
    let showOutcome: () => void;
    try {
      await ensureEngineSession(store.dispatch);
      const answer = await answerInFront(() => {
        // Read after the session is ensured, so that the request carries what the store holds by
        // then.
        const state = store.getState();
        return flow.listRates({ ...engineMember(state), ...ticketCurrency(state), ...wish });
      });
      const rows = answer.result ?? [];
      // Success is checked before the rows, so a refusal without rows shows the message drawn from
      // the answer and not the general one.
      if (!isTrue(answer.success)) showOutcome = () => showMessage({ header, text: getErrorMessage(answer) });
      else if (rows.length === 0) showOutcome = () => showMessage({ header, text: t('auth.went_wrong') });
      else showOutcome = () => showRates(rows);
    } catch (failure) {
      showOutcome = () => tellLost(failure);
    }
    // A load that is no longer wanted leaves isLoading alone, as a newer one may still need it,
    // and shows neither rows nor a message.
    if (!isWanted()) return;
    setIsLoading(false);
    showOutcome();
  };

  return { isLoading, loadRates };
}

import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type AddRequest, recoverCart } from '../../booking/cart';
import { useBookingMessage } from '../../booking/useBookingMessage';
import { resetBookingStack } from '../../navigation/bookingStack';
import { requiredProfileUpdate } from '../../services/bookingPrompts';
import { store } from '../../store/store';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import { type AddTicketsOutcome, addTicketsToCart, requestTickets, type TicketOrder } from './addTickets';
import type { TicketFlow } from './flows';

/** Adds the tickets of a screen to the cart, and tells the guest what went wrong. The screen stays as it is. */
export function useAddTickets(flow: TicketFlow) {
  const { t } = useTranslation();
  const showDialog = useBookingMessage('phone');
  const showAlert = useBookingMessage('app');
  const beginAdd = useLatestOnly();
  const [isAdding, setIsAdding] = useState(false);
  const hasFailed = useRef(false);

  const tell = (outcome: AddTicketsOutcome) => {
    switch (outcome.kind) {
      case 'refused': {
        const reasons = [flow.refusalText && t(flow.refusalText), getErrorMessage(outcome.answer)];
        return showDialog({ header: t(flow.refusalTitle), text: reasons.filter(Boolean).join('\n\n') });
      }
      case 'failed': {
        const { text, button } = flow.failure;
        return showDialog({ header: t(flow.title), text: t(text), button: t(button) });
      }
      case 'expired':
        return showAlert({
          header: t(flow.title),
          text: t('please_retry_cart_text'),
          button: t('ok_text'),
          onClose: () => resetBookingStack(),
        });
    }
  };

  const add = async (request: AddRequest) => {
    const { user, home } = store.getState();
    if (requiredProfileUpdate(user.profile, true)) return;
    const isWanted = beginAdd();
    const hadCart = Boolean(home.otcid);
    setIsAdding(true);
    const outcome = await addTicketsToCart({ flow, request, isAgain: hasFailed.current, isWanted });
    if (!isWanted()) return;
    setIsAdding(false);
    hasFailed.current = outcome.kind === 'failed';
    if (outcome.kind === 'opened') return;
    recoverCart(outcome.kind, hadCart);
    tell(outcome);
  };

  return { isAdding, add, addTickets: (order: TicketOrder) => add(() => requestTickets(flow, order)) };
}

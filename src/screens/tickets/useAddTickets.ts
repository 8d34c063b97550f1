/*
 * Sends tickets to the cart through useAddToCart and words each kind of failure for the flow.
 * Callers pass either a ready addition to add or an order to addTickets, which builds the
 * addition; both meet the same profile check first.
 */
import { useTranslation } from 'react-i18next';
import type { AddFailure, Addition } from '../../booking/addToCart';
import { useAddToCart } from '../../booking/useAddToCart';
import { resetBookingStack } from '../../navigation/bookingStack';
import { requiredProfileUpdate } from '../../services/bookingPrompts';
import { store } from '../../store/store';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { type TicketOrder, ticketAddition } from './addTickets';
import type { TicketFlow } from './flows';

/** Adds the tickets of a screen to the cart, and tells the guest what went wrong. The screen stays as it is. */
export function useAddTickets(flow: TicketFlow) {
  const { t } = useTranslation();

  const messageOf = (failure: AddFailure) => {
    if (failure.kind === 'refused') {
      // The flow's own text, if it has one, stands above the engine's reason with an empty line
      // between. The filter drops an absent text, so the message does not begin with blank lines.
      const reasons = [flow.refusalText && t(flow.refusalText), getErrorMessage(failure.answer)];
      const text = reasons.filter(Boolean).join('\n\n');
      return { look: 'phone', header: t(flow.refusalTitle), text } as const;
    }
    if (failure.kind === 'expired') {
      const text = t('please_retry_cart_text');
      const onClose = () => resetBookingStack();
      return { look: 'app', header: t(flow.title), text, button: t('ok_text'), onClose } as const;
    }
    const { text, button } = flow.failure;
    return { look: 'phone', header: t(flow.title), text: t(text), button: t(button) } as const;
  };
  const { isAdding, add } = useAddToCart(messageOf);

  const addToCart = async (addition: Addition) => {
    const { user, home } = store.getState();
    // A profile that still needs an update ends the attempt here, before anything is added.
    if (requiredProfileUpdate(user.profile, true)) return;
    const { family, summary, rechecks } = flow;
    // home was read at the press, so dcid keeps that value whenever the function is called.
    await add(addition, () => ({ family, summary, dcid: home.dcid, rechecks }));
  };

  return {
    isAdding,
    add: addToCart,
    addTickets: (order: TicketOrder) => addToCart(ticketAddition(flow, order)),
  };
}
